#pragma once

#include "user/items/ItemUnit.h"

class PlayerBase;

namespace Match {

/// What the server grants the user for a match.
class GameReward {
 public:
  /// A card that has earned experience.
  struct EXP {
    EXP(const PlayerBase& card, int index);
    static int CompareByIndex(const EXP& left, const EXP& right) { return Compare(left.index, right.index); }

    int uID, pID;
    uint8_t enchant;
    int cardKind, position, index;
  };

  void Clear() { *this = {.eventGoldRate = 1}; }
  void CopyTo(GameReward& obj) const { obj = *this; }

  /// Sets an event's multiplier for the gold, in per cent.
  void SetEventRate(int goldRate) { eventGoldRate = goldRate * 0.01; }
  // These set a value, despite their names: the server sends each total once.
  void AddRewardPoint(int match, int active, int addition);
  void AddRewardPointEx(int mission, int mvp);
  void AddActionPoint(int point) { actionPoint = point; }
  void AddTrainingPoint(int point) { trainingPoint = point; }
  void AddClubWarPoint(int64_t point) { clubWarPoint = point; }
  void AddPlayPoint(int64_t point) { playPoint = point; }
  /// All points except `additionPoint`, the bonus.
  int totalPoint() const { return matchPoint + activePoint + missionPoint + mvpPoint; }

  void SetPickItem(int iID, int count) { pickItem = {iID, count}; }
  void SetComboItem(int iID, int count) { comboItem = {iID, count}; }
  void NewDecoItems() { decoItems.clear(); }
  void NewRecordRewardItems() { recordItems.clear(); }
  // These ignore an empty item.
  void AddDecoItem(int iID, int count);
  void AddRecordRewardItem(int iID, int count);

  void SetPremiumBuff(int value, int reward);
  void ClearMyPlayerBuff() { buffMyPPoint = buffMyPReward = false; }
  /// Marks which reward this skill of the user-created player has raised.
  void SetMyPlayerBuff(int skillID);

  double eventGoldRate = 0;
  int matchPoint = 0, activePoint = 0, additionPoint = 0, missionPoint = 0, mvpPoint = 0;
  /// The user picks one of several cards that lie face down. These are the item that they will find, whichever card
  /// they pick, and the items under the other cards.
  ItemUnit pickItem;
  std::vector<ItemUnit> decoItems;
  /// The extra reward for completing the missions of several games in a row.
  ItemUnit comboItem;
  int actionPoint = 0, trainingPoint = 0;
  int64_t clubWarPoint = 0, playPoint = 0;
  int buffEffectValue = 0, buffEffectReward = 0;
  std::vector<ItemUnit> recordItems;
  bool buffMyPPoint = false, buffMyPReward = false;
};

}  // namespace Match
