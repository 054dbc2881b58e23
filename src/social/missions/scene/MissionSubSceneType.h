#pragma once

/// Links name these numbers.
GAME_ENUM(MissionSubSceneType, int, Lobby, Mission, Achievement, Collection, ClubMission, TrophyRoom, Max)
