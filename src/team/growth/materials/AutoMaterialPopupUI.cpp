#include "team/growth/materials/AutoMaterialPopupUI.h"

#include "app/sound/AppSound.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "league/tables/TeamGroupTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/Upgrade/AutoMaterialPopupUI", AutoMaterialPopupUI)

namespace {

using Type = AutoMaterialPopupUI::Type;

struct Entry {
  int index;
  std::string icon;
  StringId name;
};

std::vector<Entry> EntriesOf(Type type) {
  std::vector<Entry> entries;
  if (type == Type::Team) {
    for (auto* team : TeamGroupTBL::GetTeamData())
      entries.push_back({team->teamGroupNo, team->teamIcon64, StringId{team->teamNameFullNo}});
  } else {
    for (auto* kind : PlayerDefineKindTBL::GetListData())
      entries.push_back({kind->kindID, kind->iconName64, StringId{kind->stringID}});
  }
  std::ranges::sort(entries, {}, &Entry::index);
  return entries;
}

std::vector<int> AllOf(Type type) {
  std::vector<int> indices;
  for (const Entry& entry : EntriesOf(type)) indices.push_back(entry.index);
  return indices;
}

}  // namespace

Ref<AutoMaterialPopupUI> AutoMaterialPopupUI::Open(Callback<const MaterialFilter&> onClickOk, bool isInitAutoItems) {
  auto popup =
      MainUI::ActiveUI<AutoMaterialPopupUI>(UI::AutoEnchantMaterialPopupUI, "TeamManage/Upgrade/AutoMaterialPopupUI");
  if (!popup) return {};
  popup->onClickOk = std::move(onClickOk);
  if (isInitAutoItems) popup->InitSelectItems();
  popup->ShowTab(Type::Team);
  return popup;
}

void AutoMaterialPopupUI::Describe(Fields& f) {
  FIELDS(toggle_Title, label_BtnAll, scroll, go_ItemPrefab);
  METHOD(OnClickTeam);
  METHOD(OnClickCardType);
  METHOD(OnClickAll);
  METHOD(OnClickOK);
  METHOD(OnClose);
}

void AutoMaterialPopupUI::InitSelectItems() { filter_ = {AllOf(Type::Team), AllOf(Type::Card)}; }

void AutoMaterialPopupUI::ShowTab(Type type) {
  selectType = type;
  At(toggle_Title, type)->Set(true);
  ApplyScroll();
}

void AutoMaterialPopupUI::ApplyScroll() {
  for (const Ref<Object>& row : std::exchange(rows_, {})) Destroy(*row);
  for (const Entry& entry : EntriesOf(selectType)) {
    Ref<Object> row = rows_.emplace_back(Instantiate(go_ItemPrefab, scroll->content()));
    Ref<Sprite> icon = row->Find<Sprite>(selectType == Type::Team ? "sprite_TeamIcon" : "sprite_CardTypeIcon");
    UIUtil::SetActive(UIUtil::SetSprite(icon, entry.icon), true);
    UIUtil::SetLabel(row, "label_Desc", entry.name);
    Ref<Toggle> toggle = row->Get<Toggle>();
    toggle->SetQuietly(Contains(chosen(), entry.index));
    toggle->onChange.Add({this, [this, toggle, index = entry.index] { OnClickItem(index, toggle->value()); }});
  }
  scroll->ResetPosition();
  SetAllBtnLabel();
}

void AutoMaterialPopupUI::SetAllBtnLabel() {
  constexpr StringId kSelectAll{925331}, kClearAll{925332};
  UIUtil::SetLabel(label_BtnAll, chosen().empty() ? kSelectAll : kClearAll);
}

void AutoMaterialPopupUI::OnClickTeam() {
  if (selectType != Type::Team) ShowTab(Type::Team);
}

void AutoMaterialPopupUI::OnClickCardType() {
  if (selectType != Type::Card) ShowTab(Type::Card);
}

void AutoMaterialPopupUI::OnClickItem(int index, bool isSelect) {
  std::erase(chosen(), index);
  if (isSelect) chosen().push_back(index);
  SetAllBtnLabel();
}

void AutoMaterialPopupUI::OnClickAll() {
  chosen() = chosen().empty() ? AllOf(selectType) : std::vector<int>();
  ApplyScroll();
}

void AutoMaterialPopupUI::OnClickOK() {
  OnClose();
  onClickOk(filter_);
}

bool AutoMaterialPopupUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  OnClose();
  return true;
}
