#pragma once

#include "cards/PlayerBase.h"
#include "cards/lists/ListRowLook.h"
#include "cards/lists/PlayerListSortType.h"
#include "ui/screens/UIBase.h"

class ListTypePlayerCardUI;
class Toggle;
namespace Unit {
class ScrollViewUI;
}

/// What a card list lets the user do.
struct PlayerListOptions {
  bool useSelect = true, startSelect = false, useMultiSelect = false, useAllSelect = false, bDetail = false;
};

/// A list of player cards, which the user can sort and select. It has only a few rows, and refills them as it scrolls.
class PlayerListGroupUI : public UIBase {
 public:
  NESTED_ENUM(Type, int, None = -1, Team, Year, Name, OverRall, Enchant, Position, Training, Price, Lock, PlayStyle,
              SkillCount, Equip, Checked, Max)
  using CardInfoGroup = TeamManage::PlayerInven::CardInfoGroup;
  /// Called with the card's id and whether it is selected now.
  using dgOnClickCard = Callback<int, bool>;

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override { onClickPlayerCard = nullptr; }

  /// Shows the cards from the top, in the current order.
  void Apply(CardList players, PlayerListOptions options);
  /// How the user has left the list: its order, and how far it is scrolled.
  struct View {
    Type sortType = Type::OverRall;
    bool sortLesser = false;
    Vec2 place{};
  };
  View view() const;
  void Restore(const View& view);
  void ClearPlayers();
  // Redraws these cards; order, position and selection stay.
  void Adjust(const CardList& players);
  void Adjust(const Ptr<PlayerBase>& pb);
  const CardList& playerList() const { return playerList_; }
  /// The rows in use.
  std::vector<Ref<ListTypePlayerCardUI>> playerCards() const;
  int invenTotalCount() const { return Count(playerCards()); }
  Ptr<PlayerBase> GetPlayerData(int UID) const;
  /// Only a card that is in view has a row.
  Ref<ListTypePlayerCardUI> FindPlayerCard(int uID) const;

  void OnClickPlayerCard(int uID);
  void OnClickPlayerDetail(int uID) { onClickDetail(uID); }
  void OnClickAllCheck();
  void AllCheck(bool active);
  void SetAllCheckBtnState(bool state);
  void SetChildCheckBtnState(bool state);
  void SetSelectedUI();
  void CheckAll();
  /// False if the card was not selected. The rows are not redrawn.
  bool RemoveSelectUID(int UID) { return std::erase(lstSelectIdx, UID) > 0; }

  int GetSelPlayerCount() const { return Count(lstSelectIdx); }
  /// The selected cards, in the order of selection.
  CardList GetSelPlayerList() const;
  /// Despite its name, whether any selected card is locked; with `bLock` false, whether any is unlocked.
  bool GetSelPlayerLockCount(bool bLock) const;
  /// Despite its name, whether no selected card is in a roster.
  bool GetSelPlayerRosterCount() const;
  /// Whether any selected card is a user-created player.
  bool GetIsMyPlayer() const;

  /// Sorts by that column, or reverses the order if the list is sorted by it already.
  void OnSort(Type type);
  void Sort(Type type, bool lesser);
  void OnClickCardInfoGroup();
  void Apply_CardInfoGroup(CardInfoGroup group);

  dgOnClickCard onClickPlayerCard;
  Callback<bool> onAllCheck;
  Callback<int> onClickDetail;
  std::vector<int> lstSelectIdx;
  Type sortType = Type::OverRall;
  bool sortLesser = false;
  CardInfoGroup cardInfoGroup = CardInfoGroup::TypeA;

 private:
  void SetStaticUI();
  void SortBarListActive(Type type, bool lesser);
  void SetWrapContent(Object& row, int wrapIndex, int realIndex);
  bool IsSelected(int uID) const { return std::ranges::count(lstSelectIdx, uID) > 0; }

  Ref<Toggle> toggle_AllCheck;
  Ref<Unit::ScrollViewUI> uiScrollView;
  std::array<Ref<Object>, 12> uiSortList;
  std::vector<PlayerListSortType> uiSortTypeList;
  Ref<Object> infoGroupA, infoGroupB;
  Ref<Sprite> sprite_ActiveInfoBtn;

  CardList playerList_;
  std::unordered_map<int, Ptr<PlayerBase>> byUniqueID_;
  PlayerListOptions options_;
};
