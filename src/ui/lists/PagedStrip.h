#pragma once

class CenterOnChild;
class Grid;

/// A row of pages in a scroll view that turns by itself, each page after its own time, and starts over at the end.
class PagedStrip : public Component {
 public:
  void Describe(Fields& f) override;
  int index() const { return m_Index; }
  int pageCount() const { return Count(pages); }

 protected:
  /// Adds a copy of the page template, which is shown for `seconds`.
  Ref<Object> AddPage(float seconds);
  /// Begins at the first page, after a second of rest.
  void StartPaging();
  /// Jumps back to the first page.
  void Rewind();
  /// An index before the first page means the last page, and the other way round.
  void CenterOn(int idx);
  /// Called when another page was chosen, by the timer or by a drag.
  virtual void OnPage() {}
  void OnUpdate() override;

 private:
  struct Page {
    Ref<Object> object;
    float seconds;
  };
  void OnCenter();

  Ref<Object> pageTemplate;
  Ref<Grid> grid;
  Ref<CenterOnChild> center;
  std::vector<Page> pages;
  int m_Index = 0;
  /// How long the page has been shown; negative while the strip moves.
  float m_DeltaTime = 0;
  /// How many seconds are left of the rest that follows `StartPaging`.
  float scrollTimer = 0;
};
