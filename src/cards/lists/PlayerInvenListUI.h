#pragma once

#include "cards/PlayerBase.h"
#include "cards/lists/ListRowLook.h"

class GameObjectPool;
class Grid;
class ListTypePlayerCardUI;

/// A list of cards in a grid, with a row for each. It isn't a component, but a plain member of a screen.
class PlayerInvenListUI {
 public:
  using CardInfoGroup = TeamManage::PlayerInven::CardInfoGroup;

  void Describe(Fields& f);
  void Init(const Ref<Object>& poolRoot);
  void Init_ObjPool(const Ref<Object>& poolRoot);
  void Clear();

  void Apply(const CardList& cards, const Callback<int>& onClickUID, CardInfoGroup group);
  void Apply_CardInfoGroup(CardInfoGroup group);
  /// Does nothing for a card that is listed already.
  void Add(const Ptr<PlayerBase>& card, CardInfoGroup group, const Callback<int>& onClickUID);
  void Remove(int uid);
  bool Contains(int uid) const { return static_cast<bool>(FindListItem(uid)); }
  Ref<ListTypePlayerCardUI> FindListItem(int uid) const;
  void SetSelected(int uid, bool on);
  void SetSelectedAll(bool on);

  Ref<Grid> grid;
  Ref<Object> cardPrefab;
  std::vector<Ref<ListTypePlayerCardUI>> lst;
  Vec3 cardScale{1};

 private:
  void Apply_Card(const Ptr<PlayerBase>& card, const Callback<int>& onClickUID, CardInfoGroup group);

  Ref<GameObjectPool> pool;
};
