#pragma once

GAME_ENUM(PlayerPosition, int, None = -1, DH = 0, P, C, FB, SB, TB, SS, LF, CF, RF, SP, RP, CP, Max)
/// The hand with which the player throws (`RT` or `LT`), and the side from which he bats: right, left or both.
GAME_ENUM(PlayerHand, int, RTRH = 0, RTLH, LTRH, LTLH, RTBH, LTBH, Max)
GAME_ENUM(PlayerPitcherHand, int, R_Over = 0, R_Side, R_Under, L_Over, L_Side, L_Under, Max)
GAME_ENUM(PlayStyle, int, None = 0, RED, BLUE, GREEN, YELLOW)
GAME_ENUM(ConditionState, int, Worst = 0, Bad, Normal, Good, Best, Max)

/// A card's stats, by which `StatValues` is indexed.
GAME_ENUM(PlayerAddStat, int, P_Stamina = 0, P_Recovery, P_Spirits, P_Control, P_Speed, P_Movement, P_Power, B_LContact,
          B_RContact, B_Power, B_Throw, B_Speed, B_Defense, B_Eye, Max)
/// One of a pitcher's eight pitch slots.
GAME_ENUM(PitchType, int, Pitch1 = 0, Pitch2, Pitch3, Pitch4, Pitch5, Pitch6, Pitch7, Pitch8, Max)

// The orders in which the tables hold stats.
GAME_ENUM(PlayerStatBatter, int, LContact = 0, RContact, Power, BattingEye, Speed, Defense, Throw, Max)
GAME_ENUM(PlayerStatPitcher, int, Stamina = 0, Spirits, Recovery, Max)
GAME_ENUM(PlayerStatPitcherPitch, int, Control = 0, Movement, Power, Speed, Max)

/// A card's stats are the sum of these layers, one for each source.
GAME_ENUM(StatusCategory, int, Base = 0, Enchant, Training, Equip, Badge, BadgeEx, Skill, Buff, Dynamic, Uniform,
          Condition, Staff, Rank, Grow, Debuff, MyPlayerSkill, SpecialBonus, Awakening, Potential, StatsTransfer, Max)

GAME_ENUM(TrainingPhase, int, None = 0, Phase_1, Phase_2, Phase_3, Phase_4, Phase_5, Phase_6, Phase_7, Phase_8, Phase_9,
          Phase_10, Max)
GAME_ENUM(TrainingGrade, int, None = 0, Nomal, Good, Greate, Perfect, Max)
GAME_ENUM(PotentialGrade, int, None = 0, C, B, A, S, SS, SSS)

constexpr int kPositionCount = ToInt(PlayerPosition::Max);
constexpr int kStatCount = ToInt(PlayerAddStat::Max);
constexpr int kPitchSlotCount = ToInt(PitchType::Max);
/// A card can rank up once it has the highest enchant level, and be awakened once it has the highest rank.
constexpr int kMaxEnchant = 10, kMaxRank = 3;
/// In a recipe, these stand in place of a card's position: any position, any batter, any pitcher.
constexpr int kAnyPosition = -1, kAnyBatter = 100, kAnyPitcher = 200;
/// The games that a fresh contract lasts.
constexpr int kFullContract = 30;
/// A user-created player has this number both as card kind and as sub kind.
constexpr int kMyPlayerKind = 19;

/// One value for each `PlayerAddStat`.
using StatValues = std::array<int, kStatCount>;
/// One value for each `PlayerPosition`.
using PositionValues = std::array<int, kPositionCount>;

constexpr bool IsPitcherPosition(PlayerPosition position) {
  return position == PlayerPosition::P || (position >= PlayerPosition::SP && position <= PlayerPosition::CP);
}

constexpr PlayerAddStat ConvertStatType(PlayerStatBatter stat) {
  using enum PlayerAddStat;
  constexpr PlayerAddStat stats[] = {B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw};
  return static_cast<size_t>(stat) < std::size(stats) ? stats[ToInt(stat)] : Max;
}

constexpr PlayerAddStat ConvertStatType(PlayerStatPitcher stat) {
  using enum PlayerAddStat;
  constexpr PlayerAddStat stats[] = {P_Stamina, P_Spirits, P_Recovery};
  return static_cast<size_t>(stat) < std::size(stats) ? stats[ToInt(stat)] : Max;
}

constexpr PlayerAddStat ConvertStatType(PlayerStatPitcherPitch stat) {
  using enum PlayerAddStat;
  constexpr PlayerAddStat stats[] = {P_Control, P_Movement, P_Power, P_Speed};
  return static_cast<size_t>(stat) < std::size(stats) ? stats[ToInt(stat)] : Max;
}
