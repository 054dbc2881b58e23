#pragma once

/// Links in tables use these numbers.
GAME_ENUM(MissionSubSceneType, int, Lobby, Mission, Achievement, Collection, ClubMission, TrophyRoom, Max)
