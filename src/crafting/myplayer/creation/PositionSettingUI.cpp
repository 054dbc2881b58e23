/*
 * Handles the choice between pitcher and batter, and the player's strength. A change of position
 * is written to the shared design first, then Apply makes new choices for it, and only then are
 * the listeners told. The strength takes the same path: ShowTendency stores it before
 * onClickTendency runs.
 */
#include "crafting/myplayer/creation/PositionSettingUI.h"

#include "app/sound/AppSound.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/creation/MyPlayerTendencyBoxUI.h"
#include "crafting/myplayer/tables/MyPlayerPositionTables.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/PositionSettingUI", PositionSettingUI)

void PositionSettingUI::Describe(Fields& f) {
  SettingPageUI::Describe(f);
  FIELDS(toggle_Pitcher, toggle_Batter, label_Tendency);
  METHOD(OnClickPitcher);
  METHOD(OnClickBatter);
  METHOD(OnClickOpenTendencyBox);
}

void PositionSettingUI::Apply() {
  toggle_Pitcher->SetQuietly(myPlayer().isPitcher());
  toggle_Batter->SetQuietly(!myPlayer().isPitcher());
  SettingPageUI::Apply();
  // The old strength belongs to the old position, so the position's default replaces it, or 0 if
  // the table has none.
  const auto* free = MyPlayerPositionTendencyDataTBL::GetDefaultType(myPlayer().position);
  ShowTendency(free ? free->tendencyType : 0);
}

void PositionSettingUI::OnChosen(MyCostumeType type) {
  // Deliveries and stances are made for one hand, so a player who changes hands needs a new one.
  if (type == MyCostumeType::POSITION_SIDE) Box(MyCostumeType::FORM)->ApplyRandom();
}

void PositionSettingUI::ChangePosition(int position) {
  // A click on the position he already has must not go on, because Apply would replace the user's
  // choices with random ones.
  if (myPlayer().position == position) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  myPlayer().position = position;
  Apply();
  // The creation screen computes stats and price in this callback, so the position and its
  // strength must already be set.
  onClickPosition();
  onCheckOpenItemList(MyCostumeType::POSITION_OPTION, false);
}

void PositionSettingUI::OnClickOpenTendencyBox() {
  MyPlayerTendencyBoxUI::Open(myPlayer().position, myPlayer().tendencyType, {this, [this](int tendencyType) {
                                                                               ShowTendency(tendencyType);
                                                                               onClickTendency();
                                                                             }});
}

void PositionSettingUI::ShowTendency(int tendencyType) {
  // Stores the strength as well as showing it; the label stays empty if the table has no such row.
  myPlayer().tendencyType = tendencyType;
  const auto* tendency = MyPlayerPositionTendencyDataTBL::Get(myPlayer().position, tendencyType);
  UIUtil::SetLabel(label_Tendency, tendency ? Text(tendency->stringNum) : Text(""));
}
