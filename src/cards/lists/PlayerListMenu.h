#pragma once

class Label;
namespace Unit {
class MenuListUI;
}

/// A drop-down menu over a card list; it bears the name of its chosen entry.
class PlayerListMenu : public Component {
 public:
  void Describe(Fields& f) override;
  /// Fills the menu, and chooses the first entry.
  void SetEntries(std::vector<Text> names);
  void Select(int index);
  int selected() const { return selected_; }

  /// Called when the user touches an entry. The entry isn't chosen until the owner calls `Select`.
  Callback<int> onClick;

 private:
  void OnClickEntry(int index);

  Ref<Unit::MenuListUI> menu;
  Ref<Label> label_Title;
  std::vector<Text> names_;
  int selected_ = 0;
};
