#pragma once

#include "modes/season/awards/PlayerPoint.h"
#include "modes/season/awards/RecordTopRankers.h"
#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class Sprite;
enum class PlayerPosition : int;
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// A player's place in the race for an award, which goes to the player with the most award points or to the leader in
/// one statistic.
struct AwardRacer {
  Ptr<IRecord> record;
  int rank = 0, point = 0;
  bool isUserTeam = false;
  /// The statistic that decides the race; `None` if award points do.
  UnitEnum::PlayerRecord recordType{};
};

class AwardRankInfoItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides the row when there is no card to show.
  void Apply(const AwardRacer& racer);

 private:
  Ref<Unit::PlayerBaseUI> uiPlayerBase;
  Ref<Unit::PlayerRecordUI> uiPlayerRec;
  Ref<Sprite> sprite_Check, sprite_Rank;
  Ref<Label> label_Rank, label_point;
};

/// The leaders of one race, in as many rows as the layout has. Some layouts also show the first one's card.
class AwardRaceItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const std::string& title, const Season::PlayerPoints& players);

 protected:
  void SetPlayerListInfo(const std::string& title, const std::vector<AwardRacer>& racers);

  Ref<CardUI> topCard;

 private:
  Ref<Label> label_Title;
  Ref<Object> go_RankingListGroup, go_RankingEmptyGroup;
  std::vector<Ref<AwardRankInfoItemUI>> uiRankPlayer;
};

/// The race for one golden glove.
class SeasonGoldenGloveRankItemUI : public AwardRaceItemUI {
 public:
  void Apply(const Season::PlayerPoints& players, PlayerPosition pos);
};

/// The race in one statistic.
class SeasonAwardRankItemUI : public AwardRaceItemUI {
 public:
  void Describe(Fields& f) override;
  void Apply(UnitEnum::PlayerRecord recordType, const Season::Rankers& rankers);

  /// Called with the leader's player id.
  Callback<int> onClickPlayerDetail;

 private:
  void OnClickValueListItem() { onClickPlayerDetail(playerID); }

  Ref<Label> label_TopRank;
  int playerID = 0;
};
