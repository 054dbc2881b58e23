#pragma once

#include "cards/PlayerEnums.h"
#include "cards/widgets/UnitSub.h"
#include "ui/screens/UIBase.h"

class PlayerBase;
struct PlayerInMatch;

namespace Unit {

/// One of a pitcher's pitches: its name, which is always English, and its grade.
struct PlayerPitchRank {
  void Apply(const Ptr<PlayerBase>& card, Bit32Flag flag) const;
  void Apply(const PlayerInMatch& player) const;
  void SetAtlas() const;
  void SetPitchName(const PlayerBase& card, PitchType pitch) const;
  void SetPitchRank(int average) const;
  /// Gives the decoration the colour of the pitch's grade.
  void SetPitch(int average) const;
  static Color GetRankColor(int value);
  void SetType(PitchType pitch) { enum_Pitch = pitch; }

  PitchType enum_Pitch{};
  Ref<Label> label_Name, label_Rank;
  Ref<Sprite> sprite_RankBG, sprite_RankDeco;
  RECORD_FIELDS(enum_Pitch, label_Name, label_Rank, sprite_RankBG, sprite_RankDeco)

 private:
  void Show(const PlayerBase& card, int average) const;
};

/// The grades of a pitcher's pitches.
class PlayerPitchRankUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(enum_Language, pitchRanks, statOption); }

  void Apply(const Ptr<PlayerBase>& card);
  void Apply(const PlayerInMatch& player);
  void SetType(UnitEnum::Language language) { enum_Language = language; }
  void SetType(int index, PitchType pitch);

  UnitEnum::Language enum_Language{};
  std::vector<PlayerPitchRank> pitchRanks;
  /// The sources of stats that count for the grades, such as training. If there are none, `Apply` changes nothing.
  UnitSub::StatOptions statOption;
};

}  // namespace Unit
