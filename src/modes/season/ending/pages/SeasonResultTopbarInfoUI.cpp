/*
 * Writes three finished texts into the title bar of a result page; wording and lookup are left to
 * `SeasonResultPageUI`, so nothing here depends on the season's state.
 */
#include "modes/season/ending/pages/SeasonResultTopbarInfoUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Result/TitleBar", SeasonResultTopbarInfoUI)

void SeasonResultTopbarInfoUI::Describe(Fields& f) { FIELDS(label_Title, label_SeriesName, label_LevelName); }

void SeasonResultTopbarInfoUI::Apply(const Text& title, const Text& series, const Text& level) {
  UIUtil::SetLabel(label_Title, title);
  UIUtil::SetLabel(label_SeriesName, series);
  UIUtil::SetLabel(label_LevelName, level);
}
