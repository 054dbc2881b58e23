#pragma once

#include "cards/rosters/SetInfo.h"
#include "ui/screens/UIBase.h"

/// The drop-down in which the order or the filter of an inventory is chosen.
class RosterChoiceBoxUI : public UIBase {
 public:
  static Text GetSortName(TeamManage::PlayerSortType type);

  void Describe(Fields& f) override;

  // Each offers the choices that suit the shown inventory, and stores the user's choice in `setInfo`.
  void OpenSortUI(TeamManage::SetInfo& setInfo);
  void OpenFilterUI(TeamManage::SetInfo& setInfo);
  /// Offers only the orders in `keys`, and stores the user's choice in `chosen`.
  void OpenSortUI(TeamManage::PlayerSortType& chosen, const std::vector<TeamManage::PlayerSortType>& keys);
  void Close();

  Callback<> onChosen, onCloseEvent;

 private:
  template <class Key>
  void Open(Key& chosen, const std::vector<Key>& keys);

  Ref<Object> go_Choices, itemPrefab;
};
