/*
 * Plays the change from one class emblem to another. `Open` fills the emblems and the text before
 * it starts the clip. `OnUpdate` waits for the clip's end, hides the effect and, if a new week is
 * flagged, hands over to the reveal of the record mission.
 */
#include "modes/versus/widgets/EffectVersusGrade.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/ui/ClipPlayer.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/widgets/EffectVersusRecordMission.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectVersusGrade", EffectVersusGrade)

using namespace Manage::Utility;

Ref<EffectVersusGrade> EffectVersusGrade::Open(const VersusInfo& info, Type type) {
  Ref<EffectVersusGrade> effect = MainUI::ActiveUI<EffectVersusGrade>(UI::VersusGrade, "EffectUI/EffectVersusGrade");
  effect->SetGradeUIs(info, type);
  effect->SetDesc(info, type);
  // The clip is picked by the name of the enum value, so the two have to stay in step.
  effect->anim->Play(NameOf(type));
  return effect;
}

void EffectVersusGrade::Close() { MainUI::RemoveUI(UI::VersusGrade); }

void EffectVersusGrade::Describe(Fields& f) {
  FIELDS(uiPrevRankGrade, uiCurrRankGrade, uiNextRankGrade, label_Desc, anim);
}

bool EffectVersusGrade::isPlaying() const { return anim->IsPlaying(); }

void EffectVersusGrade::SetGradeUIs(const VersusInfo& info, Type type) {
  // For a new week the old class comes from the points in `resultInfo`; without that, and for the
  // other types, from the old rank points.
  int before = type == Type::NewWeek && info.resultInfo ? info.resultInfo->rankPoint : info.oldRankPoint();
  const VersusUserGroupPointData* previous = VersusUserGroupPointTBL::GetData(info.modeType(), before);
  // Without an old class there is nothing to turn from, so the new emblem and its glow are hidden
  // too.
  const VersusUserGroupPointData* current = previous ? info.nowGrade() : nullptr;
  // Place 0 keeps the number off the emblems, even in the highest classes.
  uiPrevRankGrade.Apply(previous, 0);
  uiCurrRankGrade.Apply(current, 0);
  uiNextRankGrade.Apply(current, 0);
}

void EffectVersusGrade::SetDesc(const VersusInfo& info, Type type) {
  constexpr StringId kMovedUp{913036}, kDropped{913037}, kBeginsInClass{913035};
  if (type != Type::NewWeek) return void(UIUtil::SetLabel(label_Desc, type == Type::Up ? kMovedUp : kDropped));
  const VersusUserGroupPointData* grade = info.nowGrade();
  UIUtil::SetLabel(label_Desc, grade ? GetStringFormat(kBeginsInClass, GetString(grade->classNameStringID)) : "");
}

void EffectVersusGrade::OnUpdate() {
  if (isPlaying()) return;
  SetActive(false);
  VersusInfo* info = VersusManager::Inst().vsCurrent();
  // The flag is cleared as it is read, so later updates do not open the mission again.
  if (info && std::exchange(info->bIsNewWeek, false)) EffectVersusRecordMission::Open();
}
