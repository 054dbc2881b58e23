#pragma once

/// The places of the recruit scene, as links name them.
GAME_ENUM(PlayerRecruitSubSceneType, int, Lobby, Auction, Scout, PlayerPiece, Max)
