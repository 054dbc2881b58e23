#pragma once

#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

namespace Unit {

/// The head of a column, with an arrow while the table is sorted by it.
class SortTagUI : public UIBase {
 public:
  void Init() override;
  void Apply(bool bActive, bool bLesser);
  void Apply(const Text& strName, bool bActive, bool bLesser);

  Ref<Label> uiName;
  Ref<Sprite> uiArrowUp, uiArrowDown;

 protected:
  void OnCreate() override { Init(); }
};

/// The head of a column of records, which reports its clicks.
class SortRecordTagUI : public SortTagUI {
 public:
  using dgOnClickSortTag = Callback<UnitEnum::PlayerRecord, SortRecordTagUI&>;

  void Describe(Fields& f) override;
  using SortTagUI::Apply;
  void Apply(UnitEnum::PlayerRecord type, const Text& strName, bool bActive, bool bLesser);
  void OnClickEvent() { onClickSortTag(recType, *this); }

  dgOnClickSortTag onClickSortTag;
  UnitEnum::PlayerRecord recType = UnitEnum::PlayerRecord::None;
};

}  // namespace Unit
