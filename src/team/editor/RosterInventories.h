#pragma once

#include "team/editor/RosterEntries.h"

class ScrollView;
class WrapContent;

/// A scrolling grid of cards, or a hint when there are none. Only the cards in view have an entry.
class RosterInventoryUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  RosterCardEvents events;

 protected:
  void Show(const TeamManage::SetInfo& state, int count, bool fromTop, StringId whenEmpty);
  virtual void Fill(Object& entry, int index) = 0;

  /// The editor's state at the last `Show`, from which entries are drawn when they scroll into view.
  TeamManage::SetInfo setInfo{{}, 0};

 private:
  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiGrid;
  Ref<Object> uiNullGroup;
  Ref<Label> label_NullDesc;
  int shopSubCategory = 0;
};

/// The players who could come into the lineup.
class TeamManageInvenGroupUI : public RosterInventoryUI {
 public:
  void Describe(Fields& f) override;
  /// Takes the cards and sorts them; `RefreshFilter` then shows them.
  void Apply(const TeamManage::SetInfo& state, Roster::Cards pList);
  void RefreshFilter(const TeamManage::SetInfo& state);
  const Roster::Cards& shownCards() const { return shown_; }

 private:
  void Fill(Object& entry, int index) override;

  Roster::Cards cards_, shown_;
  /// The filter of the last `RefreshFilter`; empty for a new list, which is therefore shown from its top.
  std::optional<TeamManage::PositionFilterType> prevFilterType;
};

/// The staff members who could fill the staff slots that are shown.
class TeamManageStaffInvenGroupUI : public RosterInventoryUI {
 public:
  void Apply(const TeamManage::SetInfo& state);

 private:
  void Fill(Object& entry, int index) override;

  Roster::Staffs invenList;
};
