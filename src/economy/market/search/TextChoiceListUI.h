#pragma once

#include "ui/screens/UIBase.h"

class WrapContent;

/// A scrolling list of texts, of which the user touches one.
class TextChoiceListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `chosen` is marked and in view.
  void Apply(std::vector<Text> texts, int chosen = -1);

  /// The index of the text.
  Callback<int> onClick;

 private:
  void Fill(Object& row, int index);

  Ref<WrapContent> rows;
  std::vector<Text> texts_;
  int chosen_ = -1;
};
