#pragma once

/// A smaller number is a higher rank.
GAME_ENUM(ClubMemberLevel, int, None, Manager, HeadCoach = 10, Coach = 20, Athlete = 30)
GAME_ENUM(ClubAuthority, int, IsJoinCondition, isJoinConfirm, isWithdraw, isNotice, isUseBoard, isDescription,
          isModifyAuth, isModifyName, isModifyEmblem, isModifyBuff, Max)
/// What the user did before the latest connection to the club server: founded a club (`Create`) or joined one
/// (`Enter`).
GAME_ENUM(ConnectState, int, None, Create, Enter)
/// The sub-scene that the club scene is to show; only `Main` and `Search` exist.
GAME_ENUM(ClubSceneState, int, Main, Search, Ranking, OccupyMain, OccupyField, OccupyMatchStart, OccupySimul,
          OccupyMatchResult, Max)
/// What one member can do with another.
GAME_ENUM(ClubMemberControllMenuType, int, Detail, LineupView, Withdraw, ModifyAuth, FriendRequest, FriendVersus)

namespace Club {

/// What a club does with a request to join. `Max` means that nothing is chosen yet; only a search uses `All`, to find
/// clubs of every type.
GAME_ENUM(JoinType, int, Signup, Auto, Reject, Max, All = 100)
GAME_ENUM(AccessType, int, Public, Private, Max)

}  // namespace Club
