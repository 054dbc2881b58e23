/*
 * Fills six rows of facts about one card and sends a click on a row to the screen for that topic.
 * Both Apply overloads store the card, redraw the rows through Adjust and then decide which
 * buttons work. Labels, values and buttons share the order of Type, so a row's number selects its
 * entry in all three arrays. The click handlers use the stored card and, in the roster variants,
 * the stored roster number. A null card is allowed and shows a dash as the value in the text rows
 * that SetPrice, SetSkill, SetEquip and SetUpgrade fill.
 */
#include "economy/carddetail/PlayerDetailStateUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/growth/TrainingPhaseUI.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/tables/SkillListTBL.h"
#include "cards/utility/ImageUtility.h"
#include "economy/carddetail/CardActions.h"
#include "economy/market/AuctionAppUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerCard/PlayerDetailStateUI", PlayerDetailStateUI)

using namespace Manage::Utility;

int PlayerDetailStateUI::GetUsedSlotCount(const CardEquipment* equipment) {
  return equipment ? equipment->equipCount() : 0;
}

void PlayerDetailStateUI::Describe(Fields& f) {
  FIELDS(label, label_value, Btn, tooltip, uiTrainingPhase, sprite_PlayStyle);
  METHOD(OnPrice);
  METHOD(OnEquip);
  METHOD(OnSkill);
  METHOD(OnPlayStyle);
  METHOD(OnEnchant);
  METHOD(OnTraining);
  METHOD(OnEnchant_Roster);
  METHOD(OnTraining_Roster);
}

void PlayerDetailStateUI::OnCreate() {
  // The order must follow Type: the third id, 900207, lands on row 2, which is Skill. The text of
  // the Enchant row is replaced later by SetUpgrade.
  constexpr std::array kNames{900205, 900204, 900207, 925409, 925640, 925682};
  for (int i = 0; i < Count(label); ++i) UIUtil::SetLabel(label[i], StringId{kNames[i]});
}

void PlayerDetailStateUI::Apply(const Ptr<PlayerBase>& card, bool isMine, DetailBox::DetailButton detailButton,
                                bool isCompare) {
  player = card;
  Adjust(isCompare);
  SetButtonEnable(isMine, detailButton, card && card->isMyPlayer);
}

// Only this overload sets rosterNo, which OnEnchant_Roster and OnTraining_Roster depend on. The
// other one leaves the earlier number in place.
void PlayerDetailStateUI::Apply(const Ptr<PlayerBase>& card, bool isMine, int roster, bool force) {
  player = card;
  rosterNo = roster;
  Adjust(false);
  SetButtonEnable(isMine, card && card->isMyPlayer, force);
}

void PlayerDetailStateUI::Adjust(bool isCompare) {
  SetPrice(isCompare);
  SetSkill();
  SetEquip();
  SetTraining();
  SetUpgrade();
  SetPlayStyle();
}

void PlayerDetailStateUI::SetPrice(bool isCompare) {
  // A price of 0 counts as not known and shows a dash. The button is hidden, not just disabled, in
  // a comparison or without a card.
  bool hasPrice = player && player->price != 0;
  UIUtil::SetLabel(At(label_value, Type::Price), hasPrice ? GetMoneyText(player->price) : "-");
  UIUtil::SetActive(At(Btn, Type::Price), player && !isCompare);
}

void PlayerDetailStateUI::SetSkill() {
  // A card without a skill and a skill id that the table lacks end the same way, with a dash and
  // no tooltip.
  const SkillData* skill = player && player->skillUID > 0 ? SkillListTBL::GetData(player->skillUID) : nullptr;
  UIUtil::SetLabel(At(label_value, Type::Skill), skill ? SetNotUseNewLineText(GetString(skill->nameID)) : "-");
  UIUtil::SetActive(tooltip, skill != nullptr);
  if (skill && tooltip) tooltip->SetString(StringId{skill->skillExplainID});
}

void PlayerDetailStateUI::SetEquip() {
  // With 2 items in 3 slots this reads "2/3". A card that has no equipment object yet counts as 0
  // used, so it reads "0/3".
  UIUtil::SetLabel(
      At(label_value, Type::Equip),
      player ? Format("{0}/{1}", GetUsedSlotCount(player->equipment.get()), player->equipSlotCount()) : "-");
}

void PlayerDetailStateUI::SetTraining() {
  UIUtil::SetActive(uiTrainingPhase, static_cast<bool>(player));
  if (player && uiTrainingPhase) uiTrainingPhase->SetPhase(player);
}

void PlayerDetailStateUI::SetUpgrade() {
  constexpr StringId kEnhance{925409}, kNextStep{936116};
  UIUtil::SetLabel(At(label, Type::Enchant), TeamManage::Utility::GetNextGrowthName(player, kEnhance));
  UIUtil::SetLabel(At(label_value, Type::Enchant), player ? GetString(kNextStep) : "-");
}

void PlayerDetailStateUI::SetPlayStyle() {
  UIUtil::SetActive(sprite_PlayStyle, static_cast<bool>(player));
  if (!player || !sprite_PlayStyle) return;
  // The atlas is fetched only while the sprite has none, so later cards reuse it.
  if (!sprite_PlayStyle->atlas) sprite_PlayStyle->atlas = AppAtlas::Utility::GetCardCommonAtlas();
  UIUtil::SetSprite(sprite_PlayStyle, GetPlayStyleBGName(player->playStyle, UnitEnum::Size::Large));
}

void PlayerDetailStateUI::SetButtonEnable(bool isMine, bool isCreated, bool force) {
  bool isInMarket = AppScene::sceneType() == SceneType::PlayerRecruitScene;
  for (int i = 0; i < Count(Btn); ++i) {
    // For a user-created card this bars rows 0, 3 and 4 and leaves Equip, Skill and PlayStyle. For
    // other cards it bars row 0 alone, and only in PlayerRecruitScene.
    Type row{i};
    bool isBarred = isCreated ? row == Type::Price || row == Type::Enchant || row == Type::Training
                              : row == Type::Price && isInMarket;
    UIUtil::SetButtonEnable(Btn[i], isMine && force && !isBarred);
  }
}

void PlayerDetailStateUI::OnPrice() {
  // The market goes by player id, which several cards can share, while the other handlers pass the
  // unique id of this very card.
  if (Clicked()) Auction::App::Utility::OnAuctonMove(player->playerID());
}

void PlayerDetailStateUI::OnEquip() {
  if (Clicked()) TeamManage::App::Utility::ChangeToEquipment(player->uniqueID, true);
}

void PlayerDetailStateUI::OnSkill() {
  if (Clicked()) Manage::App::PlayerSkill::OnPlayerSkillChange(player->uniqueID);
}

void PlayerDetailStateUI::OnPlayStyle() {
  if (Clicked()) Manage::App::PlayStyle::OnPlayStyleChange(player->uniqueID);
}

void PlayerDetailStateUI::OnEnchant() {
  if (Clicked()) TeamManage::App::Utility::MoveToEnchant(player->uniqueID, FirstRosterOfCard());
}

void PlayerDetailStateUI::OnTraining() {
  if (Clicked()) TeamManage::App::Utility::MoveToTraining(player->uniqueID, FirstRosterOfCard());
}

void PlayerDetailStateUI::OnEnchant_Roster() {
  if (Clicked()) TeamManage::App::Utility::MoveToEnchant(player->uniqueID, ShownRosterOfCard());
}

void PlayerDetailStateUI::OnTraining_Roster() {
  if (Clicked()) TeamManage::App::Utility::MoveToTraining(player->uniqueID, ShownRosterOfCard());
}

// Handlers must call this before they touch the player, because its result is their only null
// check. The sound plays even when no card is shown.
bool PlayerDetailStateUI::Clicked() const {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  return static_cast<bool>(player);
}

// Needs a card. A card in no roster gives 0, and one in both rosters 1 and 2 gives 1.
int PlayerDetailStateUI::FirstRosterOfCard() const {
  if (!player->IsIncludeToRoster()) return 0;
  return player->IsIncludeToRoster(1) ? 1 : 2;
}

// Needs a card. For a card in rosters 1 and 2 shown under roster 2, this gives 2 where
// FirstRosterOfCard gives 1.
int PlayerDetailStateUI::ShownRosterOfCard() const { return player->IsIncludeToRoster() ? rosterNo : 0; }
