#include "economy/packs/players/PackagePlayerListBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/BackCardItem.h"
#include "cards/widgets/FrontCardItem.h"
#include "economy/market/prices/PlayerPriceManager.h"
#include "economy/packs/players/PackPlayers.h"
#include "economy/packs/players/PackagePlayerCardItemUI.h"
#include "economy/packs/players/SelectTeamListUI.h"
#include "economy/shop/tables/RuleTeamItemListTBL.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Shop/PackagePlayerListBoxUI", PackagePlayerListBoxUI)

static constexpr const char* kPrices = "PackagePlayer";

Ref<PackagePlayerListBoxUI> PackagePlayerListBoxUI::Open(int itemID, int teamNO,
                                                         Callback<const RuleTeamItemData*> onOK) {
  auto box = MainUI::ActiveUI<PackagePlayerListBoxUI>(UI::PackagePlayerListBoxUI, "Shop/PackagePlayerListBoxUI");
  if (!box) return {};
  box->onSelectOK = std::move(onOK);
  box->Apply(itemID, teamNO != 0 ? teamNO : UserBase::Inst().TeamNo());
  return box;
}

void PackagePlayerListBoxUI::Close() { MainUI::InactiveUI(UI::PackagePlayerListBoxUI); }

bool PackagePlayerListBoxUI::HasList(int itemID) {
  return Manage::Utility::IsMarketPlayerListItem(itemID) || Manage::Utility::IsRosterPlayerListItem(itemID);
}

void PackagePlayerListBoxUI::Describe(Fields& f) {
  FIELDS(uiBoxFrame, uiTeamList, uiScrollView, item_FrontCard, item_BackCard, label_PlayerCount, label_ItemDesc);
  METHOD(OnOK);
  METHOD(OnCancel);
}

void PackagePlayerListBoxUI::Init() {
  constexpr int wrapCount = 10, kMoreRows = 5;
  uiScrollView->MakeGameObjectPool(wrapCount, kMoreRows);
  uiScrollView->onWrapUpdate = {this, &PackagePlayerListBoxUI::FillRow};
  uiTeamList->onChange = {this, &PackagePlayerListBoxUI::OnChange_SelectSubItem};
  RefreshUI::Register(kPrices, RefreshType::Auction_Price, {this, &PackagePlayerListBoxUI::Refresh});
}

void PackagePlayerListBoxUI::Clear() {
  RefreshUI::Remove(kPrices);
  uiTeamList->Clear();
}

void PackagePlayerListBoxUI::Apply(int itemID, int userTeamNO) {
  constexpr StringId kAnyTeam{936463}, kOnePack{936430};
  const ItemTBLData* item = ItemTBL::Find(itemID);
  selectData = nullptr;
  if (!item) return Close();
  uiTeamList->SetActive(item->IsSelectTeamCardPack());
  UIUtil::SetLabel(label_ItemDesc, item->IsSelectTeamCardPack() ? kAnyTeam : kOnePack);
  item->IsSelectTeamCardPack() ? uiTeamList->SetTeamList(itemID, userTeamNO) : ShowPlayersOf(itemID);
}

void PackagePlayerListBoxUI::OnChange_SelectSubItem(const RuleTeamItemData* team) {
  selectData = team;
  ShowPlayersOf(team->itemID);
}

void PackagePlayerListBoxUI::ShowPlayersOf(int itemID) {
  std::optional<CardList> players = Manage::Utility::GetMarketPlayerList(itemID);
  if (!players) players = Manage::Utility::GetRosterPlayerList(itemID);
  if (!players || players->empty()) {
    Log::Warning("Item {0} has no list of players", itemID);
    return Close();
  }
  SetTitle(itemID);
  SetPlayerList(std::move(*players));
}

void PackagePlayerListBoxUI::SetTitle(int itemID) {
  constexpr StringId kPlayersOf{936427};
  // Some names have a line break.
  std::string name = ItemTBL::GetData(itemID)->GetItemName();
  name = Replace(Replace(name, "\r\n", " "), "\n", " ");
  uiBoxFrame->SetTitleString(Manage::Utility::GetStringFormat(kPlayersOf, name));
}

void PackagePlayerListBoxUI::SetPlayerList(CardList players) {
  constexpr StringId kPlayerCount{936429};
  playerList = std::move(players);
  uiScrollView->ResetPosition();
  uiScrollView->SetWrapContents(Count(playerList));
  UIUtil::SetLabel(label_PlayerCount, Manage::Utility::GetStringFormat(kPlayerCount, Count(playerList)));
  OnClick_SelectPlayer(playerList.front());

  std::vector<PriceKey> keys;
  for (const auto& card : playerList) keys.push_back({card->playerID(), card->playerEnchant, card->rank});
  PlayerPriceManager::Inst().Ask(std::move(keys));
}

void PackagePlayerListBoxUI::FillRow(Object& row, int, int realIndex) {
  auto item = row.Get<PackagePlayerCardItemUI>();
  if (!item || !HasIndex(playerList, realIndex)) return;
  item->onSelectCard = {this, &PackagePlayerListBoxUI::OnClick_SelectPlayer};
  item->Apply(playerList[realIndex]);
  item->SetSelect(playerList[realIndex] == selectPlayerBase);
}

void PackagePlayerListBoxUI::Refresh() {
  for (const auto& item : uiScrollView->ShownItems<PackagePlayerCardItemUI>()) item->RefreshPrice();
}

void PackagePlayerListBoxUI::OnClick_SelectPlayer(const Ptr<PlayerBase>& card) {
  selectPlayerBase = card;
  for (const auto& item : uiScrollView->ShownItems<PackagePlayerCardItemUI>())
    item->SetSelect(item->PLAYER_BASE() == card);
  item_FrontCard->Apply(card);
  item_BackCard->Apply(card);
}

void PackagePlayerListBoxUI::OnOK() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Closes the box before it calls the listener, which may open the box again.
  Callback<const RuleTeamItemData*> listener = std::move(onSelectOK);
  const RuleTeamItemData* team = selectData;
  Close();
  listener(team);
}

bool PackagePlayerListBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Close();
  return true;
}
