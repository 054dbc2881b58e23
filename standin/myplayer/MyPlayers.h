#pragma once

#include "cards/PlayerEnums.h"
#include "standin/keeping/Kept.h"

class MyPlayerBase;
class PacketWriter;
struct MyPlayerBasisStatData;

namespace StandIn {

class User;

/// A player whom the user has made himself.
struct CreatedPlayer {
  struct Position {
    /// The number of its place among the positions, or 255.
    int position = 255, grown = 0;
    KEPT(position, grown)
  };
  struct Pitch {
    void Write(PacketWriter& out) const;

    int type = 0;
    /// Control, movement, power and speed.
    std::array<int, 4> grown{};
    KEPT(type, grown)
  };

  static int& ValueOf(Pitch& pitch, PlayerAddStat stat);

  /// Overhand, sidearm or underhand, from 1.
  int style() const { return handType % 10; }
  /// Counts both arms.
  int form() const { return style() + (handType > 20 ? 3 : 0); }
  /// As the tables number pitchers and fielders.
  int role() const;
  /// What he began with; null for a player whom the tables do not offer.
  const MyPlayerBasisStatData* Basis() const;
  /// How fit he is for it without growth.
  int BaseFitness(int position) const;
  /// As the client holds him, without equipment.
  Ptr<MyPlayerBase> Build() const;
  void SetBeginnings();
  /// Gives the points that his growth has cost, which he gets back.
  int64_t ResetGrowth();
  void WriteSlot(PacketWriter& out) const;
  void WriteLooks(PacketWriter& out) const;
  /// Every position, with what he has added to it.
  void WritePositions(PacketWriter& out) const;
  void WritePitches(PacketWriter& out) const;
  /// By how much his stats have grown.
  void WriteGrowth(PacketWriter& out) const;

  int uniqueID = 0, slotNo = 0;
  std::string name;
  uint8_t teamNo = 0, backNO = 0;
  bool isPitcher = true;
  uint8_t mainPosition = 0, hand = 0, handType = 0;
  int formSubSection = 0, motionUID = 0;
  uint8_t tendency = 0, playStyle = 0;
  int skillUID = 0;
  /// From the face to the build.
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

  // Null for none.
  CreatedPlayer* Find(int uniqueID);
  const CreatedPlayer* Find(int uniqueID) const { return const_cast<MyPlayers*>(this)->Find(uniqueID); }
  CreatedPlayer* InSlot(int slotNo);
  bool IsOpen(int slotNo) const { return slotNo >= 1 && slotNo <= openSlots; }
  /// A free motion, or one that was bought.
  void Own(int motionUID);

  /// They are opened one after the other.
  int openSlots = 1;
  /// By unique id.
  std::map<int, CreatedPlayer> players;
  std::vector<int> motions;
  KEPT(openSlots, players, motions)
};

/// Whether such a player is his, from a pack or made by himself.
bool HasPlayer(const User& user, int uniqueID);

/// The body of the event that tells all of it at the login.
void WriteMyPlayerInfo(PacketWriter& out, const User& user);

}  // namespace StandIn
