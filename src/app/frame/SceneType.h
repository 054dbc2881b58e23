#pragma once

GAME_ENUM(SceneType, int, None = 0, LogoScene = 1, LoginScene = 2, MainMenuScene = 5, TeamCreateScene = 10,
          TeamManageScene = 11, PlayerRecruitScene = 20, MissionScene = 30, MailBoxScene = 40, FriendScene = 50,
          ClubScene = 60, LegendScene = 70, MonsterScene = 75, CapsuleScene = 80, RouletteScene = 90, OptionScene = 100,
          SeasonScene = 110, VersusScene = 120, HomerunScene = 130, TurnVersusScene = 140, FriendShipMatchScene = 150,
          ChallengeScene = 160, GameModeScene = 199, GamePlayScene = 200, BreakScene = -1)
