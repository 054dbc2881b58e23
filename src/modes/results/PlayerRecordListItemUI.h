#pragma once

#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class BatterRecord;
class CountedRecord;
class IRecord;
class Label;
class Sprite;
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// One row of a table of players' records.
class PlayerRecordListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// If `isPitcher` doesn't fit the kind of the record, only the background is set.
  void Apply(int index, const Ptr<IRecord>& record, bool isPitcher, bool isMyTeamMark);
  /// `order` counts the players in one lineup slot: from 2 on they are substitutes, who show no number.
  void SetPlayerInfo(const CountedRecord& record, int no, int order);
  void SetTeamInfo(int teamID);
  virtual void SetBG(int slotNo, bool isUserTeamMark);
  void SetRecordType(int index, UnitEnum::PlayerRecord recType);

 protected:
  // These name the row's object, so that a grid which sorts its rows by name shows them in the order of a box score.
  void NameAsPitcher(int order);
  void NameAsBatter(const BatterRecord& record);

  Ref<Label> label_Idx;
  Ref<Sprite> sprite_RecordBG;
  Ref<Unit::PlayerBaseUI> uiPlayer;
  Ref<Unit::PlayerRecordUI> uiRecord;
};
