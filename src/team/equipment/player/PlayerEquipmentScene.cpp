/*
 * Runs the page's two steps: choosing a card, then choosing a spare piece for it. `setInfo` is the
 * shared state: handlers change it and then redraw the views from it, and the views report taps
 * through the callbacks bound in `Enter`. Changes of options rebuild a list, while a new choice
 * only renews the marks. Putting on or taking off a piece ends in a network request and leaves the
 * card untouched here; `Refresh` restarts the step from current data.
 */
#include "team/equipment/player/PlayerEquipmentScene.h"

#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/equipment/EquipGradeRelieveTBL.h"
#include "cards/equipment/EquipKinds.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipManager.h"
#include "cards/equipment/EquipUnit.h"
#include "cards/equipment/EquipUtility.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/rosters/RosterManager.h"
#include "cards/utility/StatUtility.h"
#include "economy/MoneyUtility.h"
#include "economy/items/boxes/MessageItemCostBoxUI.h"
#include "team/equipment/EquipMessages.h"
#include "team/equipment/list/EquipPieceListUI.h"
#include "team/equipment/player/EquipmentEquipSelectStepUI.h"
#include "team/equipment/player/EquipmentPlayerInfoUI.h"
#include "team/equipment/player/EquipmentPlayerSelectStepUI.h"
#include "team/equipment/player/PlayerEquipmentSceneUI.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace GProtocol = Net::GProtocol;
using namespace TeamManage::Equip;
using Manage::Utility::GetStringFormat;

namespace {

constexpr StringId kEquipment{929034};

/// The question before the card puts on `piece`. It names the piece; if the slot holds another one, it compares the
/// first bonus of the two instead.
std::string AskToWear(const EquipBase& piece, const EquipUnit& slot) {
  constexpr int kPutOn = 929066, kReplace = 929068;
  // Has to return here, because the comparison below reads the data of the piece in the slot.
  if (!slot.isEquip()) return GetStringFormat(kPutOn, Text(piece.nameID()).str());
  // The two bonuses can be for different stats, so each value is passed with its own stat name.
  AddStatData before = AtOrEmpty(slot.equipData->addStat, 0), after = AtOrEmpty(piece.equipData->addStat, 0);
  return GetStringFormat(kReplace, Manage::Utility::GetAddStatName(before.statType), before.statValue,
                         Manage::Utility::GetAddStatName(after.statType), after.statValue);
}

/// Pieces of a grade without a price are taken off for free.
ItemBoxCost PriceOfTakingOff(const EquipBase& piece) {
  const EquipGradeRelieveData* price = EquipGradeRelieveTBL::GetData(piece.grade());
  if (!price) return {};
  // Only one of the two amounts is filled in. A price of 500 in gold, for example, sets `nGold` to
  // 500 and leaves `nCash` at its default.
  bool isGold = price->gradeRelieveCostType == EquipGradeRelieveData::CostType::Gold;
  return isGold ? ItemBoxCost{.nGold = price->gradeRelieveCostValue}
                : ItemBoxCost{.nCash = price->gradeRelieveCostValue};
}

void TakeOff(int cardUID, int pieceUID, const ItemBoxCost& price) {
  using namespace Manage::App::Utility;
  // Both checks must pass before the request goes out. Gold comes first, and if it fails, the cash
  // check doesn't run.
  if (IsValidByMoney(E_GAME_MONEY::eGM_POINT, price.nGold) &&
      OpenMoveShopMessageBox(E_GAME_MONEY::eGM_CASH, price.nCash)) {
    GProtocol::OnSend_R_TEAMCARD_UNEQUIP_ITEM(cardUID, {pieceUID});
  }
}

}  // namespace

void PlayerEquipmentScene::Enter() {
  TeamManageSubScene::Enter();
  namespace HandOver = TeamManage::App::Utility;
  // The card must be taken over before the first step begins, or that step would choose the first
  // card of the roster instead. The handover is then cleared, so that the next visit doesn't pick
  // up the same card.
  if (HandOver::selPlayer) TakeOver(HandOver::selPlayer, HandOver::rosterNo);
  HandOver::ClearSelPlayer();
  uiPlayerEquipment = sceneUI() ? sceneUI()->ActivePlayerEquipmentSceneUI() : nullptr;
  // `uiPlayerEquipment` stays null here, which `OnBack` and `Refresh` check for.
  if (!uiPlayerEquipment) return;
  EquipmentPlayerInfoUI& card = *uiPlayerEquipment->uiPlayerInfo;
  card.onClickSlot = {this, &PlayerEquipmentScene::OnClickSlot};
  card.onUnEquip = {this, &PlayerEquipmentScene::OnUnEquip};
  card.onEquipDetail = {this, [this] {
                          // With no worn piece chosen, the panel beside the card goes back to the
                          // stats.
                          setInfo.wornEQBase = nullptr;
                          SetSelected();
                        }};
  BindPlayerSelect();
  BindEquipSelect();
  // Comes last, since it draws the views. It also resets the step if an earlier visit ended in the
  // second one.
  ChangeStepState(StepType::PlayerSelect);
}

void PlayerEquipmentScene::Exit() {
  setInfo.ResetSelPlayer();
  uiPlayerEquipment = nullptr;
  if (sceneUI()) sceneUI()->InactivePlayerEquipmentSceneUI();
}

void PlayerEquipmentScene::TakeOver(const Ptr<PlayerBase>& card, int rosterNo) {
  setInfo.SetPlayer(card);
  // The filter and the roster follow the card, so that the list opens on the part where it
  // belongs.
  setInfo.playerSetInfo.filterType = Equip::Utility::GetConvertPosFilterType(card->mainPosition());
  setInfo.playerSetInfo.rosterType = RosterType{rosterNo};
}

void PlayerEquipmentScene::BindPlayerSelect() {
  EquipmentPlayerSelectStepUI& step = *uiPlayerEquipment->uiPlayerSelect;
  step.onClickCard = {this, &PlayerEquipmentScene::OnClickPlayer};
  step.onRosterFilter = {this, &PlayerEquipmentScene::OnClickRosterFilter};
  step.onPosFilter = {this, [this](PlayerFilterType type) {
                        // The chosen card stays chosen even if the new filter hides it from the
                        // list.
                        setInfo.playerSetInfo.filterType = type;
                        ApplyPlayerList();
                      }};
  step.onPlayerSort = {this, [this](PlayerSortType type) {
                         setInfo.playerSetInfo.sortType = type;
                         ApplyPlayerList();
                       }};
  step.onNextStep = {this, [this] { ChangeStepState(StepType::EquipSelect); }};
}

void PlayerEquipmentScene::BindEquipSelect() {
  EquipmentEquipSelectStepUI& step = *uiPlayerEquipment->uiEquipSelect;
  step.onOnEquip = {this, &PlayerEquipmentScene::OnEquip};
  step.onUnEquip = {this, &PlayerEquipmentScene::OnUnEquip};
  step.onChangePlayer = {this, [this] { ChangeStepState(StepType::PlayerSelect); }};
  step.uiEquipList->onSelectEquip = {this, [this](const Ptr<EquipBase>& piece) {
                                       setInfo.SetSelectEquip(piece);
                                       // Only the marks are renewed, so the list isn't rebuilt
                                       // under the user's finger.
                                       SetSelected();
                                     }};
  step.uiEquipList->onFilterType = {this, &PlayerEquipmentScene::OnClickEquipFilter};
  step.uiEquipList->onSortType = {this, [this](EquipSortType type) {
                                    // `std::exchange` stores the new order and returns the old
                                    // one. If they are equal, nothing is redrawn and the chosen
                                    // piece is kept.
                                    if (std::exchange(setInfo.equipSortType, type) == type) return;
                                    setInfo.equipBase = nullptr;
                                    ApplyEquipList();
                                  }};
}

void PlayerEquipmentScene::ChangeStepState(StepType selStepType) {
  constexpr StringId kNoCardChosen{925730};
  bool isPlayerSelect = selStepType == StepType::PlayerSelect;
  // The second step reads the chosen card without a null check, so it can't begin without one.
  if (!isPlayerSelect && !setInfo.isSelPlayer()) return MessageUI::ActiveBriefly(kNoCardChosen);
  // Must be set before the redraw below, because the slot marks depend on the step.
  setInfo.stepType = selStepType;
  setInfo.SetSelectEquip(nullptr);
  uiPlayerEquipment->uiPlayerSelect->SetActive(isPlayerSelect);
  uiPlayerEquipment->uiEquipSelect->SetActive(!isPlayerSelect);
  MainTopUI::SetGuideButton(isPlayerSelect);
  isPlayerSelect ? ApplyPlayerSelectUI() : ApplyEquipList();
}

bool PlayerEquipmentScene::OnBack() {
  // In the first step there is nothing to go back to within the page, so the press is reported as
  // not handled.
  if (!uiPlayerEquipment || setInfo.stepType == StepType::PlayerSelect) return false;
  ChangeStepState(StepType::PlayerSelect);
  return true;
}

void PlayerEquipmentScene::Refresh() {
  if (uiPlayerEquipment) ChangeStepState(setInfo.stepType);
}

CardList PlayerEquipmentScene::GetPlayerBaseList() const {
  const CardManager& cards = CardManager::Inst();
  RosterType roster = setInfo.playerSetInfo.rosterType;
  // `None` stands for the cards outside the rosters, which have a query of their own.
  CardList list = roster == RosterType::None ? cards.GetNonRosterPlayers() : cards.GetRosterPlayers(ToInt(roster));
  Equip::Utility::SortCards(list, setInfo.playerSetInfo.sortType);
  return list;
}

void PlayerEquipmentScene::ApplyPlayerSelectUI() {
  constexpr StringId kNoCards{925254};
  // Each return to the first step drops the filter on pieces, so the next visit to the second step
  // starts with all kinds.
  setInfo.equipFilterType = EquipFilterType::All;
  CardList cards = GetPlayerBaseList();
  if (cards.empty()) MessageUI::ActiveBriefly(kNoCards);
  // A card that is already chosen is kept, even if it isn't in this roster. Otherwise the first
  // card in sort order is taken, before the position filter is applied.
  if (!cards.empty() && !setInfo.selPlayer()) setInfo.SetPlayer(cards.front());
  ApplyPlayerList();
}

void PlayerEquipmentScene::ApplyPlayerList() {
  uiPlayerEquipment->uiPlayerInfo->Apply(setInfo);
  uiPlayerEquipment->uiPlayerSelect->Apply(setInfo, GetPlayerBaseList());
}

void PlayerEquipmentScene::ApplyEquipList() {
  uiPlayerEquipment->uiPlayerInfo->Apply(setInfo);
  uiPlayerEquipment->uiEquipSelect->Apply(setInfo);
}

void PlayerEquipmentScene::SetSelected() {
  uiPlayerEquipment->uiPlayerInfo->Apply(setInfo);
  uiPlayerEquipment->uiPlayerSelect->SetPlayerSelected(setInfo.selPlayerUID());
  // The card list is marked in both steps, but the list of pieces only while its step is running.
  if (setInfo.stepType == StepType::EquipSelect) uiPlayerEquipment->uiEquipSelect->SetSelected(setInfo);
}

void PlayerEquipmentScene::OnClickRosterFilter(RosterType type) {
  constexpr StringId kNoRosterB{929069};
  // Checked before the new roster is stored, so a refusal leaves the current roster and list
  // unchanged.
  if (type == RosterType::RosterB && !RosterManager::Inst().IsValidRoster(ToInt(type)))
    return MessageUI::ActiveBriefly(kNoRosterB);
  if (std::exchange(setInfo.playerSetInfo.rosterType, type) != type) ApplyPlayerSelectUI();
}

void PlayerEquipmentScene::OnClickPlayer(int uID) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uID);
  // A tap on the card that is already chosen does nothing, so a described piece stays open.
  if (!card || card == setInfo.selPlayer()) return;
  setInfo.SetPlayer(card);
  SetSelected();
}

void PlayerEquipmentScene::OnClickSlot(int slot) {
  const PlayerBase& card = *setInfo.selPlayer();
  // A tap on an empty slot leads to the pieces that fit into it.
  if (card.IsEmptySlot(slot) && setInfo.stepType == StepType::PlayerSelect) ChangeStepState(StepType::EquipSelect);
  // Also runs right after the change of step above. A tap on an empty slot in the first step thus
  // finds the filter at `All` and sets it to the slot's kind; a second tap on that slot sets it
  // back to `All`.
  if (setInfo.stepType == StepType::EquipSelect) {
    EquipFilterType type = EquipKind::OfSlot(slot, card.isPitcher())->filter;
    bool isFiltered = setInfo.equipFilterType == type;
    setInfo.equipFilterType = isFiltered ? EquipFilterType::All : type;
    // Otherwise an empty slot would leave the piece of another slot described. A filled slot sets
    // its own piece again below.
    if (!isFiltered) setInfo.wornEQBase = nullptr;
  }
  if (!card.IsEmptySlot(slot)) setInfo.SetWornItemID(card.GetEquip(slot)->itemID());
  // In the second step the filter has changed, so the list must be rebuilt; in the first, new
  // marks are enough.
  setInfo.stepType == StepType::EquipSelect ? ApplyEquipList() : SetSelected();
}

void PlayerEquipmentScene::OnClickEquipFilter(EquipFilterType type) {
  if (std::exchange(setInfo.equipFilterType, type) == type) return;
  setInfo.equipBase = nullptr;
  const PlayerBase& card = *setInfo.selPlayer();
  const EquipUnit* worn = nullptr;
  // Looks for what the card wears of the chosen kind, so that the description follows the filter.
  // If several filled slots match, the last one counts.
  for (int slot = 0; slot < EquipKind::kSlots; ++slot) {
    if (EquipKind::OfSlot(slot, card.isPitcher())->filter == type && !card.IsEmptySlot(slot))
      worn = card.GetEquip(slot);
  }
  // The cast to `void` gives both branches of the conditional the same type.
  worn ? setInfo.SetWornItemID(worn->itemID()) : void(setInfo.wornEQBase = nullptr);
  ApplyEquipList();
}

void PlayerEquipmentScene::OnEquip() {
  constexpr StringId kMustBeAwakened{926345};
  const Ptr<PlayerBase>& card = setInfo.selPlayer();
  const Ptr<EquipBase>& piece = setInfo.equipBase;
  // Without a card or a piece there is nothing to ask, so the step is restarted instead.
  if (!card || !piece) return Refresh();
  if (piece->isAwakeningEquip() && !card->IsAwakening()) {
    MessageBoxUI::Open({.msg = kMustBeAwakened});
    return;
  }
  // The slot follows from the kind of the piece, not from the slot that the user tapped or the
  // current filter.
  const EquipUnit* slot = card->GetEquip(piece->enum_EquipType());
  if (!slot) return;
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = kEquipment, .msg = AskToWear(*piece, *slot)},
                    [cardUID = card->uniqueID, pieceUID = piece->uniqueID] {
                      GProtocol::OnSend_R_TEAMCARD_EQUIP_ITEM(cardUID, pieceUID);
                    });
}

void PlayerEquipmentScene::OnUnEquip() {
  constexpr StringId kAsk{929123};
  // Serves both the button in the description and the one below the list, and needs a worn piece
  // to be chosen.
  if (!setInfo.isSelPlayer() || !setInfo.isWornItem()) return;
  const EquipBase& piece = *setInfo.wornEQBase;
  ItemBoxCost price = PriceOfTakingOff(piece);
  auto onMsg =
      IfOk([cardUID = setInfo.selPlayerUID(), pieceUID = piece.uniqueID, price] { TakeOff(cardUID, pieceUID, price); });
  MessageItemCostBoxUI::OpenDialog(
      piece,
      {.msgType = MsgType::OkCancel, .notiType = NotiType::Question, .title = kEquipment, .msg = kAsk, .onMsg = onMsg},
      price);
}
