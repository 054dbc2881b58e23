#pragma once

#include "cards/PlayerEnums.h"
#include "standin/keeping/Kept.h"

class MyPlayerBase;
class PacketWriter;
struct MyPlayerBasisStatData;

namespace StandIn {

class User;

/// A player whom the user has created.
struct CreatedPlayer {
  struct Position {
    /// The position's number, which is also its place in `positions`; 255 if he has not learnt it.
    int position = 255, grown = 0;
    KEPT(position, grown)
  };
  struct Pitch {
    void Write(PacketWriter& out) const;

    int type = 0;
    /// By how much his control, movement, power and speed with this pitch have grown.
    std::array<int, 4> grown{};
    KEPT(type, grown)
  };

  static int& ValueOf(Pitch& pitch, PlayerAddStat stat);

  /// Overhand, sidearm or underhand, from 1.
  int style() const { return handType % 10; }
  /// The style and the throwing arm in one number, from 1 to 6.
  int form() const { return style() + (handType > 20 ? 3 : 0); }
  /// The number by which the tables know pitchers and fielders.
  int role() const;
  /// The stats with which he began; null if the tables offer no such player.
  const MyPlayerBasisStatData* Basis() const;
  /// How well he plays the position without growth.
  int BaseFitness(int position) const;
  /// Builds the player as the client holds him, without equipment.
  Ptr<MyPlayerBase> Build() const;
  void SetBeginnings();
  /// Undoes his growth. Returns the points that it has cost, which he gets back.
  int64_t ResetGrowth();
  void WriteSlot(PacketWriter& out) const;
  void WriteLooks(PacketWriter& out) const;
  /// Writes every position, with how far he has grown in it.
  void WritePositions(PacketWriter& out) const;
  void WritePitches(PacketWriter& out) const;
  /// Writes by how much his stats have grown.
  void WriteGrowth(PacketWriter& out) const;

  int uniqueID = 0, slotNo = 0;
  std::string name;
  uint8_t teamNo = 0, backNO = 0;
  bool isPitcher = true;
  uint8_t mainPosition = 0, hand = 0, handType = 0;
  int formSubSection = 0, motionUID = 0;
  uint8_t tendency = 0, playStyle = 0;
  int skillUID = 0;
  /// The choices for his looks, from the face to the build.
  std::array<int, 10> looks{};
  int64_t playPoints = 0;
  bool isLock = false;
  // What he has learnt, and by how much he has grown.
  StatValues stats{};
  std::array<Position, kPositionCount> positions{};
  std::array<Pitch, kPitchSlotCount> pitches{};
  KEPT(uniqueID, slotNo, name, teamNo, backNO, isPitcher, mainPosition, hand, handType, formSubSection, motionUID,
       tendency, playStyle, skillUID, looks, playPoints, isLock, stats, positions, pitches)
};

struct MyPlayers {
  static constexpr int kSlots = 3;

  // Null if there is no such player.
  CreatedPlayer* Find(int uniqueID);
  const CreatedPlayer* Find(int uniqueID) const { return const_cast<MyPlayers*>(this)->Find(uniqueID); }
  CreatedPlayer* InSlot(int slotNo);
  bool IsOpen(int slotNo) const { return slotNo >= 1 && slotNo <= openSlots; }
  /// Lets the user choose that motion for players from now on.
  void Own(int motionUID);

  /// How many slots for players are open; they open one after the other.
  int openSlots = 1;
  /// Keyed by unique id.
  std::map<int, CreatedPlayer> players;
  std::vector<int> motions;
  KEPT(openSlots, players, motions)
};

/// True if the user has this player, whether he is an ordinary card or one that they have created.
bool HasPlayer(const User& user, int uniqueID);

/// Writes everything about the user's created players, for the login.
void WriteMyPlayerInfo(PacketWriter& out, const User& user);

}  // namespace StandIn
