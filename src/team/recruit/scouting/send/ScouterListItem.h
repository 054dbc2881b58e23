#pragma once

#include "team/recruit/scouting/Scouter.h"
#include "ui/screens/UIBase.h"

class CardEmblemInfo;
class Label;
class ScoutManager;
class Sprite;
struct ManageScoutSendData;

/// One scout: which players he finds, and what he costs or, while he is out, how much of his time is left.
class ScouterListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ManageScoutSendData& data, const ScoutManager& scouts);

  /// Gets the scout's kind.
  Callback<int> onClickScout;

 protected:
  void OnUpdate() override { ShowState(); }

 private:
  void ShowCost(const ManageScoutSendData& data, const ScoutManager& scouts);
  /// Updates what changes while the user watches: the scout comes home, or the user can again send him out by watching
  /// an advert.
  void ShowState();
  void OnClickScout() { onClickScout(scoutKind); }

  Ref<Label> label_Title, label_Overall, label_Cost, label_Time;
  Ref<Sprite> sprite_Scouter, sprite_Cost;
  Ref<Object> go_CostGroup, go_OriginCost, go_ActiveGroup, go_FreeGroup, go_FreeLater;
  Ref<CardEmblemInfo> uiEmblems;
  int scoutKind = 0;
  /// The scout; while he is at home, he has no time left.
  Scouter scouter;
  ScoutFreeADEvent advert;
};
