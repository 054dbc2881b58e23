#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// The title bar of a result page.
class SeasonResultTopbarInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Text& title, const Text& series, const Text& level);

 private:
  Ref<Label> label_Title, label_SeriesName, label_LevelName;
};
