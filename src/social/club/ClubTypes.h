#pragma once

/// A smaller number is a higher rank.
GAME_ENUM(ClubMemberLevel, int, None, Manager, HeadCoach = 10, Coach = 20, Athlete = 30)
GAME_ENUM(ClubAuthority, int, IsJoinCondition, isJoinConfirm, isWithdraw, isNotice, isUseBoard, isDescription,
          isModifyAuth, isModifyName, isModifyEmblem, isModifyBuff, Max)
/// What led to the latest connection to the club server.
GAME_ENUM(ConnectState, int, None, Create, Enter)
