#include "match/records/StreakRecordUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "match/actors/Player.h"
#include "ui/screens/UIUtil.h"

COMPONENT(StreakRecordUI)

void StreakRecordUI::Describe(Fields& f) {
  FIELD(label_Record);
  METHOD(OnClick);
}

void StreakRecordUI::Apply(const Ref<Match::Player>& player, StreakRecord::Type type) {
  auto streak = player && player->recorder ? player->recorder->GetRecord(type) : StreakRecord::Value();
  if (streak.ongoing > 0) SetLabel(streak, type);
  SetActive(streak.ongoing > 0);
}

void StreakRecordUI::SetLabel(StreakRecord::Value value, StreakRecord::Type type) {
  UIUtil::SetLabel(label_Record, GetText(type, value.ongoing));
}

std::string StreakRecordUI::GetText(StreakRecord::Type type, int length) {
  static constexpr std::array kTexts{910357, 910358, 910360, 910361, 910359, 910355, 910356, 910364, 910362, 910363};
  return Manage::Utility::GetStringFormat(AtOrEmpty(kTexts, type), length);
}
