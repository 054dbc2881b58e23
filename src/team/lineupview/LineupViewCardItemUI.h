#pragma once

#include "team/lineupview/LineupView.h"
#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class PlayStyleLineGroupUI;
class ProgressBar;

/// One player of a read-only lineup: his place, his card, one figure of his record, and his stamina.
class LineupViewCardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const LineupBoxSetInfo& setInfo, const LineupView::IPlayerInfo& playerInfo, bool bSeason, bool bClickable);
  void SetSelected(const LineupBoxSetInfo& setInfo);
  void SetLine(bool isActive);
  void SetEndLine(bool isActive);

  /// Both are called with the card's unique id.
  Callback<int> onClickCard, onPressCard;

 private:
  void SetLineupInfo(const PlayerBase& card, bool isPitcherView);
  void SetNameDeco(const PlayerBase& card);
  void SetCard(const Ptr<PlayerBase>& card, bool bSeason, bool bClickable);
  void OnClickCard(int uID) { onClickCard(uID); }
  void OnPressCard(int uID) { onPressCard(uID); }

  Ref<Label> label_LineupPosition, label_SlotNo, label_Record;
  Ref<Object> label_SlotNoBG;
  Ref<ProgressBar> uiStamina;
  Ref<PlayStyleLineGroupUI> lineGroup;
  Ref<CardUI> uiCard;
};
