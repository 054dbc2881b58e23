#pragma once

/// The sub-scenes of the mission scene. Links (`AppMove`) refer to them by number.
GAME_ENUM(MissionSubSceneType, int, Lobby, Mission, Achievement, Collection, ClubMission, TrophyRoom, Max)
