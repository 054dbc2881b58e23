/*
 * Lists special motions, plays the selected one on the 3D player, and lets the user wear or buy
 * it. SetTab sets the tab, the style and the first selection, ShowList then rebuilds forms from
 * them, and FillCell draws its rows from that list. A click on a row stores the motion in
 * selectData, and OnClickOK sends it to WearForm or BuyMotion, depending on the tab. Apply has to
 * set myPlayerBase before anything else runs, since nearly every step reads it.
 */
#include "crafting/myplayer/growth/FormSelectUI.h"

#include "app/frame/AppConfig.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/myplayer/ChargeFormTBL.h"
#include "cards/myplayer/MyPlayerPositionFormDataTBL.h"
#include "cards/utility/ItemUtility.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/view/MyPlayer3DPicture.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tables/ChargeTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/controls/DropBoxListUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/FormSelectItemUI", FormSelectItemUI)
COMPONENT(FormSelectUI)

using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;

namespace {

// A pitcher can use only motions of his own delivery style; for a batter the style isn't compared.
bool IsOfHisStyle(const ChargeFormData& form, const MyPlayerBase& player) {
  return !player.isPitcher() || form.formStyle == player.convertPlayerForm();
}

/// Returns the player other than `except` who uses this motion; null if there is none, or if the motion is free. Only
/// one player at a time can use a bought motion.
Ptr<MyPlayerBase> WearerOf(const ChargeFormData& form, const MyPlayerBase& except) {
  Ptr<MyPlayerBase> wearer = form.isSold() ? CardManager::Inst().IsUsedForm_MyPlayer(form.formUID) : nullptr;
  return wearer && wearer->playerBase->uniqueID != except.playerBase->uniqueID ? wearer : nullptr;
}

// The first state that fits wins. Among the motions for sale, one that is owned says so even if
// its style doesn't suit the player, and the price appears only if it is neither owned nor of
// another style. Among the owned ones, the style comes first, then whether this player or another
// one wears it.
Text StateOf(const ChargeFormData& form, const MyPlayerBase& player, bool isAllTab) {
  constexpr StringId kOtherStyle{940669}, kWorn{940670}, kOwned{940671}, kReady{940672}, kWornByOther{940678};
  bool isOwned = MyPlayerManager::Inst().CheckHaveMotion(form.formUID);
  if (isAllTab && isOwned) return kOwned;
  if (!IsOfHisStyle(form, player)) return kOtherStyle;
  if (isAllTab) return GetStorePrice(form.productID);
  if (form.formUID == player.specialMotionID) return kWorn;
  return WearerOf(form, player) ? kWornByOther : kReady;
}

}  // namespace

void FormSelectItemUI::Describe(Fields& f) {
  FIELDS(texture_Icon, label_Name, label_Apply, sprite_NewIcon, sprite_Select);
  METHOD(OnClickForm);
}

void FormSelectItemUI::Apply(const ChargeFormData& form, const MyPlayerBase& player, bool isAllTab, bool isSelected) {
  UIUtil::SetTexture(texture_Icon, Manage::Utility::GetItemIcon(form.motionIcon));
  UIUtil::SetLabel(label_Name, form.formName);
  UIUtil::SetLabel(label_Apply, StateOf(form, player, isAllTab));
  UIUtil::SetActive(sprite_NewIcon, form.newForm == 1);
  UIUtil::SetActive(sprite_Select, isSelected);
}

void FormSelectUI::Describe(Fields& f) {
  FIELDS(texture_3DArea, toggle_Type, btn_FormOk, label_OK, label_SelectType, label_Empty, go_DropList, lstDropList,
         scroll_Form, uiWrapContent);
  METHOD(OnClickHaveType);
  METHOD(OnClickAllType);
  METHOD(OnClickDropBox);
  METHOD(OnClickOK);
}

void FormSelectUI::Init() {
  uiWrapContent->onFill = {this, &FormSelectUI::FillCell};
  for (const Ref<DropBoxListUI>& entry : lstDropList) {
    // The index is the one that OnClickDropBox gave the entry, so it fits selectIndex directly.
    entry->onClick = {this, [this](int index, int) {
                        selectIndex = index;
                        UIUtil::SetActive(go_DropList, false);
                        ShowList();
                      }};
  }
}

void FormSelectUI::Apply(const Ptr<MyPlayerBase>& player) {
  myPlayerBase = player;
  texture_3DArea->Show(MyPlayer3DPicture::SceneType::GROW);
  SetTab(Type::Have);
}

void FormSelectUI::SetTab(Type type) {
  constexpr StringId kWear{940666}, kBuy{940682};
  selectTabType = type;
  // Styles count from 1 and the list from 0: style 3 becomes index 2, and GetItemData adds the 1
  // again.
  selectIndex = myPlayerBase->convertPlayerForm() - 1;
  for (int i = 0; i < Count(toggle_Type); ++i) toggle_Type[i]->SetQuietly(i == ToInt(type));
  UIUtil::SetLabel(label_OK, type == Type::All ? kBuy : kWear);
  UIUtil::SetActive(go_DropList, false);
  // Nothing is selected at first among the motions for sale, nor if the player's motion isn't in
  // the table, so the button stays off until a row is clicked.
  selectData = type == Type::Have ? ChargeFormTBL::GetData(myPlayerBase->specialMotionID) : nullptr;
  ShowList();
  // Has to follow ShowList, because the button is enabled by looking for the selection in the new
  // forms. It also starts the motion on the 3D player.
  if (selectData) OnClickForm(*selectData);
}

std::vector<StringId> FormSelectUI::StyleNames() const {
  constexpr StringId kBatter{940667};
  return myPlayerBase->isPitcher() ? MyPlayerPositionFormDataTBL::PitcherHandStringID() : std::vector{kBatter};
}

std::vector<const ChargeFormData*> FormSelectUI::GetItemData() const {
  int position = myPlayerBase->position, style = selectIndex + 1;
  std::vector<const ChargeFormData*> found;
  if (selectTabType == Type::All) {
    found = ChargeFormTBL::GetDataList(position, style);
  } else {
    int own = MyPlayerPositionFormDataTBL::GetDefaultConvertFromID(position, myPlayerBase->playerFormSubSection);
    // Looks up each owned motion with the player's position and the listed style, and leaves out
    // those for which the table returns null.
    for (int uid : MyPlayerManager::Inst().myplayerSpecialData) {
      if (const auto* form = ChargeFormTBL::GetHaveDataList(position, uid, style, own)) found.push_back(form);
    }
  }
  // The highest formUID comes first.
  std::ranges::sort(found, std::greater(), &ChargeFormData::formUID);
  return found;
}

void FormSelectUI::ShowList() {
  std::vector<StringId> styles = StyleNames();
  UIUtil::SetLabel(label_SelectType, HasIndex(styles, selectIndex) ? Text(styles[selectIndex]) : Text(""));
  // The list has to be replaced before the cells are counted and filled, since FillCell takes its
  // rows from it by index.
  forms = GetItemData();
  UIUtil::SetActive(label_Empty, forms.empty());
  uiWrapContent->SetCount(Count(forms));
  scroll_Form->ResetPosition();
  // A change of style keeps selectData. The button goes off while that motion isn't listed, and on
  // again when the user returns to its style.
  SetOkEnable();
}

void FormSelectUI::SetOkEnable() { UIUtil::SetButtonEnable(btn_FormOk, Contains(forms, selectData)); }

void FormSelectUI::OnClickDropBox() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  std::vector<StringId> styles = StyleNames();
  for (int i = 0; i < Count(lstDropList); ++i) {
    // Entries without a style are hidden; a batter has one style name, so he sees only the first
    // entry.
    lstDropList[i]->SetActive(HasIndex(styles, i));
    if (HasIndex(styles, i)) lstDropList[i]->Apply(styles[i].value, i, i == selectIndex);
  }
  // A second press closes the list again.
  UIUtil::SetActive(go_DropList, !go_DropList->activeSelf());
}

void FormSelectUI::FillCell(Object& cell, int, int index) {
  const ChargeFormData* form = At(forms, index);
  Ref<FormSelectItemUI> item = cell.Get<FormSelectItemUI>();
  item->Apply(*form, *myPlayerBase, selectTabType == Type::All, form == selectData);
  // Set on every fill, because a cell can be filled again for another row. The lambda holds the
  // motion itself and not its index, so it doesn't depend on the row's place in the list.
  item->onClickForm = {this, [this, form] {
                         AppSound::PlayUISound(UIEffectSound::MenuSelect);
                         OnClickForm(*form);
                       }};
}

void FormSelectUI::OnClickForm(const ChargeFormData& form) {
  // The address is kept after the call, so the argument has to be an entry that lives on, like
  // those from ChargeFormTBL, and never a temporary copy.
  selectData = &form;
  // Fills the visible cells again, so that the selection mark moves to the new row.
  uiWrapContent->Refill();
  SetOkEnable();
  // Each motion has one path for each hand, and the player's own hand decides which is played.
  const std::string& motion = myPlayerBase->isLeft ? form.formMotionPathL : form.formMotionPathR;
  if (const auto& view = texture_3DArea->view()) view->SetAnimator(motion, SpecialMotion::MOTIONTYPE::PLAYMOTION);
}

void FormSelectUI::OnClickOK() {
  if (!selectData) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  selectTabType == Type::All ? BuyMotion(*selectData) : WearForm(*selectData);
}

void FormSelectUI::WearForm(const ChargeFormData& form) {
  constexpr StringId kTradeForms{940677};
  constexpr int kWornByOther = 940673, kOtherStyle = 940674, kWearsIt = 940679;
  const std::string& name = GetString(form.formName);
  // The list can show styles other than the player's, so the style is checked here even though the
  // button was enabled.
  if (!IsOfHisStyle(form, *myPlayerBase)) return MessageUI::Active(GetStringFormat(kOtherStyle, name));
  if (form.formUID == myPlayerBase->specialMotionID) return MessageUI::Active(GetStringFormat(kWearsIt, name));
  Ptr<MyPlayerBase> other = WearerOf(form, *myPlayerBase);
  // If nobody else wears it, the change needs no question.
  if (!other) return onClickChangeForm(form.formUID);
  const std::string otherName = AsTyped(other->playerBase->fullName());
  MessageBoxUI::Ask({.notiType = NotiType::Question,
                     .title = kTradeForms,
                     .msg = GetStringFormat(kWornByOther, name, otherName, otherName)},
                    {this, [this, uid = form.formUID] { onClickChangeForm(uid); }});
}

void FormSelectUI::BuyMotion(const ChargeFormData& form) {
  constexpr StringId kHasIt{940675}, kOtherStyle{940680};
  // Ownership is checked before the style, in the same order as in StateOf, so the message agrees
  // with what the row says.
  if (MyPlayerManager::Inst().CheckHaveMotion(form.formUID)) return MessageUI::Active(kHasIt);
  if (!IsOfHisStyle(form, *myPlayerBase)) return MessageUI::Active(kOtherStyle);
  // The product depends on the market as well as on the ID; if this market has none, nothing is
  // bought.
  const NewChargeData* product = ChargeTBL::GetData(form.productID, ToInt(AppConfig::goodsMarket()));
  if (product) GoodsManager::Inst().Purchase(product->productID);
}
