#pragma once

#include "ui/screens/UIBase.h"

class WrapContent;

/// A scrolling list of texts. The user taps one of them.
class TextChoiceListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Marks the text with the index `chosen`, and scrolls to it.
  void Apply(std::vector<Text> texts, int chosen = -1);

  /// Gets the index of the tapped text.
  Callback<int> onClick;

 private:
  void Fill(Object& row, int index);

  Ref<WrapContent> rows;
  std::vector<Text> texts_;
  int chosen_ = -1;
};
