/*
 * Gives names to the options that callers pass to card, team and record widgets; it holds values
 * and no behaviour. `PlayerStat` runs through the pitching stats, 1 to 7, and then the batting
 * stats, 8 to 14. `PlayerRecord` keeps batting and pitching records in separate number ranges,
 * each enclosed by markers that are not records themselves: `B_Game` is 101, between `B_MinRange`
 * at 100 and `B_MaxRange` at 121.
 */
#pragma once

/// Choices for the widgets that show cards, teams and records, and for the functions that make their texts.
namespace UnitEnum {

GAME_ENUM(Size, int, Small, Medium, Large)
GAME_ENUM(CardKind, int, FrontCard, BackCard, SmallCard)
GAME_ENUM(NameType, int, Name_Only, Year_Name)
GAME_ENUM(PositionType, int, LineupPos, MainPos)
GAME_ENUM(Language, int, English, Korean, Max)
GAME_ENUM(Length, int, Full, Short)
GAME_ENUM(TeamSymbol, int, Symbol_32, Symbol_64, RealPixel_32, RealPixel_64)
GAME_ENUM(TeamEmblem, int, Emblem_Base, Emblem_Primart, Emblem_Primart_main, Emblem_Small, Emblem_Middle)
GAME_ENUM(PlayerStat, int, None, P_Power, P_Control, P_Movement, P_Speed, P_Stamina, P_Spirits, P_Recovery, B_RContact,
          B_LContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw, Max)
GAME_ENUM(PlayerRecord, int, None, B_MinRange = 100, B_Game, B_Bat, B_SacrificeHit, B_Hit1, B_Hit2, B_Hit3, B_Homerun,
          B_RBI, B_Runs, B_StrikeOut, B_Balls, B_BallD, B_StealTry, B_StealSuccess, B_AB, B_HIT, B_AVG, B_OBP, B_SLG,
          B_OPS, B_MaxRange, P_MinRange = 200, P_Game, P_Outs, P_Win, P_Lose, P_Save, P_OpponentBat, P_SacrificeHit,
          P_PHit, P_PHomerun, P_PRuns, P_PStrikeOut, P_Balls, P_BallD, P_QS, P_CG, P_SHO, P_Inning, P_BSD, P_ERA, P_OBA,
          P_WHIP, P_Hold, P_MaxRange)

}  // namespace UnitEnum
