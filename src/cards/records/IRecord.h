#pragma once

GAME_ENUM(RecordType, int, Batter, Pitcher, Streak, Real, Total, Max)

/// Statistics of one card, and what is needed to show the card beside them.
class IRecord {
 public:
  virtual ~IRecord() = default;
  virtual RecordType recordType() const = 0;

  int uniqueID() const { return uID; }
  int playerUID() const { return subID; }

  int uID, subID, teamID;
  uint8_t enchant = 0, rank = 0, playStyle = 0;
  bool isMyPlayer, isAwakening;
  uint8_t potentialGrade;

 protected:
  IRecord(int uID, int playerID, int teamID, bool isMyPlayer, bool isAwakening, uint8_t potentialGrade = 0)
      : uID(uID),
        subID(playerID),
        teamID(teamID),
        isMyPlayer(isMyPlayer),
        isAwakening(isAwakening),
        potentialGrade(potentialGrade) {}
};
