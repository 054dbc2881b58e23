/*
 * Keeps the chosen slot and the chosen pieces, and brings both lists and the buttons in line with
 * them. Choosing a slot goes through SetEquipExchangeUI, which drops the chosen pieces and redraws
 * everything; choosing a piece goes through SetSelected, which updates marks, preview and buttons.
 * The exchange and the reward are sent after a question to the user, and the handlers for the
 * answers are not called from here.
 */
#include "team/equipment/exchange/EquipExchangeUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/EquipManager.h"
#include "cards/equipment/EquipUtility.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/equipment/EquipMessages.h"
#include "team/equipment/exchange/EquipExchangeMainListUI.h"
#include "team/equipment/exchange/EquipExchangeMaterialListUI.h"
#include "team/equipment/exchange/EquipExchangeMessages.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipExchangeUI)

namespace GProtocol = Net::GProtocol;
using enum EquipExchangeType;
using Manage::Utility::GetStringFormat;

namespace {

std::vector<int> IdsOf(const EquipUpgrade::SetInfo& setInfo) {
  std::vector<int> ids;
  for (const auto& piece : setInfo.selItemDatas) ids.push_back(piece->uniqueID);
  return ids;
}

/// The question before an exchange. The box shows only the best piece, so the text says how many others go with it.
Text AskToExchange(int count, bool isEvent) {
  constexpr int kSeveral = 929332, kSeveralForEvent = 929333, kOne = 929322, kOneForEvent = 929330;
  // With 3 chosen pieces the text gets 2, the pieces besides the one in the box.
  if (count > 1) return GetStringFormat(isEvent ? kSeveralForEvent : kSeveral, count - 1);
  return StringId{isEvent ? kOneForEvent : kOne};
}

}  // namespace

void EquipExchangeUI::Describe(Fields& f) {
  FIELDS(uiExchangeMainList, uiExchangeMaterialList, buttonEx_OnExchange, buttonEx_OnDelete, sprite_MatLstEdge,
         sprite_EventSelect);
  METHOD(OnClick_ExchangePoint);
  METHOD(OnClick_Delete);
  METHOD(OnClick_Reset);
}

void EquipExchangeUI::Init() {
  uiExchangeMainList->Init();
  uiExchangeMainList->onSelect = {this, &EquipExchangeUI::OnSelect_EquipList};
  uiExchangeMainList->onExchange = {this, &EquipExchangeUI::OnClick_ExchangeReward};
  uiExchangeMaterialList->Init();
  uiExchangeMaterialList->onSelectEquip = {this, &EquipExchangeUI::OnSelectEquip};
  uiExchangeMaterialList->onFilterType = {this, &EquipExchangeUI::OnClickEquipFilter};
  uiExchangeMaterialList->onSortType = {this, &EquipExchangeUI::OnClickEquipSort};
  SetEquipExchangeUI();
}

void EquipExchangeUI::Apply() {
  // Without this reset OnSelect_EquipList would return early if the first slot was already chosen,
  // and new points from the server would not be drawn.
  selKind = Exchange_None;
  selIndex = 0;
  uiExchangeMaterialList->OnCloseBox();
  const auto& slots = EquipExchangeListTBL::Rows();
  if (!slots.empty()) OnSelect_EquipList(slots.front().slotKind, slots.front().slotNo);
}

void EquipExchangeUI::SetEquipExchangeUI() {
  // The choice is emptied first, because the lists and the buttons below read setInfo.
  setInfo.ResetSelectEquip();
  uiExchangeMainList->Apply(selKind, selIndex);
  uiExchangeMaterialList->Apply(setInfo);
  SetSelectBGState();
  SetButtonState();
}

// Unlike SetEquipExchangeUI, this keeps the scroll position of the pieces and lets the preview
// move on from where it stands.
void EquipExchangeUI::SetSelected() {
  uiExchangeMainList->Refresh(selKind, selIndex, setInfo);
  uiExchangeMaterialList->SetSelected(setInfo);
  SetButtonState();
}

void EquipExchangeUI::SetButtonState() {
  // The two buttons exclude each other: with a piece chosen, a chosen slot enables the exchange
  // and no slot enables the deletion. With no piece chosen both are off.
  UIUtil::SetButtonEnable(buttonEx_OnExchange, isSelSlot() && setInfo.isSelItems());
  UIUtil::SetButtonEnable(buttonEx_OnDelete, !isSelSlot() && setInfo.isSelItems());
}

void EquipExchangeUI::SetSelectBGState() {
  constexpr UIColor kEvent{240, 71, 91}, kNormal{108, 196, 255};
  UIUtil::SetColor(sprite_MatLstEdge, selKind == Exchange_Event    ? kEvent
                                      : selKind == Exchange_Normal ? kNormal
                                                                   : CustomColor::Color_101);
  UIUtil::SetActive(sprite_EventSelect, selKind != Exchange_Event);
}

bool EquipExchangeUI::HasEnded(bool isOfEvent) {
  constexpr StringId kEventIsOver{990004};
  if (!isOfEvent || EquipManager::Inst().equipEventZoneInfo.isEvent()) return false;
  MessageUI::Active(kEventIsOver);
  // Apply normally chooses the first slot and so empties setInfo. A caller that gets true has to
  // stop, because the slot and pieces it was working with are gone.
  Apply();
  return true;
}

void EquipExchangeUI::OnSelect_EquipList(EquipExchangeType slotKind, int slotNo) {
  // A second tap on the chosen slot does nothing, so the user doesn't lose the chosen pieces by
  // it.
  if (slotKind == selKind && slotNo == selIndex) return;
  selKind = slotKind;
  selIndex = slotNo;
  SetEquipExchangeUI();
}

void EquipExchangeUI::OnSelectEquip(const Ptr<EquipBase>& eqBase) {
  constexpr int kTooMany = 929325;
  constexpr StringId kIsFull{929326};
  if (HasEnded(selKind == Exchange_Event)) return;
  // The two limits below hold for a piece that isn't chosen yet. A tap on a chosen piece passes
  // them, even if the slot is already full.
  bool isAdded = !setInfo.IsEqurls(*eqBase);
  if (isAdded && setInfo.isSelExchangeMax())
    return MessageUI::Active(GetStringFormat(kTooMany, EquipUpgrade::SetInfo::selExchangeMaxCount()));
  // The check sees the choice without the new piece. The piece that fills the slot is therefore
  // still accepted, even if it gives more points than needed, and the next one is turned down.
  if (isAdded && Equip::Utility::IsExchangePointMax(selKind, selIndex, setInfo)) return MessageUI::Active(kIsFull);
  setInfo.SetSelectEquip(eqBase);
  SetSelected();
}

void EquipExchangeUI::OnClickEquipFilter(EquipFilterType type) {
  // std::exchange stores the new type and returns the old one, so the list is sorted out anew just
  // when the type differs. The chosen pieces stay chosen, even those that the filter now hides.
  if (std::exchange(setInfo.equipFilterType, type) != type) uiExchangeMaterialList->Apply(setInfo);
}

void EquipExchangeUI::OnClickEquipSort(EquipSortType type) {
  if (std::exchange(setInfo.equipSortType, type) != type) uiExchangeMaterialList->Apply(setInfo);
}

void EquipExchangeUI::OnClick_ExchangePoint() {
  constexpr StringId kNothingChosen{929323};
  AppSound::PlayUISound(UIEffectSound::Ok);
  Ptr<EquipBase> best = Equip::Utility::GetBestEquipBaseBySetInfo(setInfo);
  // The best piece is also the one that the box shows, so without it there is nothing to ask
  // about.
  if (!best) return MessageUI::Active(kNothingChosen);
  if (HasEnded(selKind == Exchange_Event)) return;
  // Slot and ids are copied now, so the request matches the question even if the choice changes
  // while the box is open.
  auto onMsg = IfOk([kind = selKind, index = selIndex, ids = IdsOf(setInfo)] {
    GProtocol::OnSend_R_EQUIP_EXCHANGE_UPDATE(kind, index, ids);
  });
  MessageItemBoxExUI::OpenDialog(best->itemID(), 1,
                                 {.msgType = MsgType::OkCancel,
                                  .notiType = NotiType::Question,
                                  .title = kTitle,
                                  .msg = AskToExchange(setInfo.selItemCount(), selKind == Exchange_Event),
                                  .onMsg = onMsg});
}

// Acts on the slot whose button was pressed, which need not be the chosen slot.
void EquipExchangeUI::OnClick_ExchangeReward(EquipExchangeType slotKind, int slotNo) {
  constexpr StringId kNoSlot{929324}, kAsk{929307};
  constexpr int kSlotOfEvents = 4;  // This slot closes with the event, even if its kind isn't `Exchange_Event`.
  if (slotKind == Exchange_None || slotNo == 0) return MessageUI::Active(kNoSlot);
  if (HasEnded(slotKind == Exchange_Event || slotNo == kSlotOfEvents)) return;
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = kTitle, .msg = kAsk},
                    [slotKind, slotNo] { GProtocol::OnSend_R_EQUIP_EXCHANGE_REWARD(slotKind, slotNo); });
}

void EquipExchangeUI::OnClick_Delete() { GProtocol::OnSend_R_EQUIP_DELETE(IdsOf(setInfo)); }

void EquipExchangeUI::OnClick_Reset() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The slot stays chosen; its preview goes back to the user's own points.
  SetEquipExchangeUI();
}
