/*
 * Fills the wheel from the repertoire of the pitcher in the field and keeps the slot that is
 * chosen. A slot's index serves as the direction of the stick, the index into `pitchValue` and the
 * `PitchType`, so these orders must agree. Stick and tap both choose through `OnSeletected`, and
 * `ChangeStep` then locks the wheel.
 */
#include "match/presentation/controls/pitching/MatchPitchSelecterUI.h"

#include "cards/tables/PlayerDefinePitchColorTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/ui/TouchArea.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/presentation/controls/MatchStrikeZoneUI.h"
#include "match/presentation/controls/PitchCall.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchPitchSelecterUI)

static const Match::PlayerStatus& Repertoire() {
  return *Match::Instance::gameMgr->defenseTeam->pitcher()->playerStatus;
}

void MatchPitchSelecterUI::PitchItemUI::Set(const PlayerPitchStat& pitch) const {
  // This also decides what can be chosen, since `OnSeletected` refuses a slot that is hidden.
  gameObject->SetActive(pitch.isValid());
  int average = pitch.Average();
  const GradeBand* grade = PlayerDefinePitchColorTBL::GetData(average);
  UIUtil::SetLabel(label_Name, Match::PitchName(pitch.pitchID));
  // An average below 1 has no grade to show, so the label stays blank.
  UIUtil::SetLabel(label_Rank, average < 1 ? "" : Manage::Utility::GetGradeRating(average), CustomColor::Color_07);
  sprite_GradeBG->color = grade ? ContentsColorTBL::GetColor(grade->colorNo) : Color::White();
}

void MatchPitchSelecterUI::Describe(Fields& f) { FIELDS(object_Selecter, item_pitches, item_Selected); }

void MatchPitchSelecterUI::Init() {
  for (int slot = 0; slot < Count(item_pitches); ++slot) {
    auto choose = [this, slot] {
      // The choice has to be made before `onTap`, because its listener moves on to aiming with the
      // pitch selected by then.
      OnSeletected(slot);
      onTap();
    };
    item_pitches[slot].gameObject->Get<TouchArea>()->onClick.Add({this, choose});
  }
}

bool MatchPitchSelecterUI::IsShownIn(StateType state) const {
  return state == StateType::PitchAndSteal && gameMgr().isManualGame();
}

void MatchPitchSelecterUI::Apply() {
  for (int slot = 0; slot < Count(item_pitches); ++slot)
    item_pitches[slot].Set(AtOrEmpty(Repertoire().pitchValue, slot));
  MatchStrikeZoneUI::CenterOnZone(object());
}

void MatchPitchSelecterUI::Reset() {
  selectedIdx = -1;
  ChangeStep(false);
}

void MatchPitchSelecterUI::ChangeStep(bool next) {
  isLock = next;
  // Clears only the marks on the wheel; `selectedIdx` keeps the choice, which `selectType` reads
  // below.
  Highlight(-1);
  object_Selecter->SetActive(!next);
  item_Selected.Set(next ? AtOrEmpty(Repertoire().pitchValue, selectType()) : PlayerPitchStat{});
}

void MatchPitchSelecterUI::OnSeletected(int direction) {
  // A locked wheel, a direction without a slot and a hidden slot all leave the earlier choice as
  // it was.
  if (isLock || !HasIndex(item_pitches, direction) || !item_pitches[direction].gameObject->activeSelf()) return;
  Highlight(selectedIdx = direction);
}

PitchType MatchPitchSelecterUI::selectType() const {
  // The fallback is not stored, so `selectedIdx` stays -1 until something is really chosen.
  return selectedIdx < 0 ? Repertoire().GetFirstPitchType() : PitchType(selectedIdx);
}

void MatchPitchSelecterUI::Highlight(int index) {
  for (int slot = 0; slot < Count(item_pitches); ++slot)
    UIUtil::SetActive(item_pitches[slot].sprite_SelectBG, slot == index);
}
