#pragma once

class Button;

/// A pair of buttons that turn pages.
class CommonPageUI : public Component {
 public:
  void Describe(Fields& f) override;

  void Init(int minindex, int maxindex, Callback<int> onclick);
  /// Sets the current page, within the range, without calling the callback.
  void SetPage(int index);
  void CheckBtnState();
  void OnNext();
  void OnBack();

  int minIndex = 0, MaxIndex = 2, CurrentIndex = 0;
  Callback<int> Onclick;

 private:
  void Turn(int step);

  Ref<Button> Nextbtn, Prevbtn;
};
