/*
 * Numbers the groups of sounds, and the sounds of the music and of the interface. The numbers are
 * tied to data, because `SoundData::SoundKey` combines a group and a sound into the key of a table
 * row. A name inserted in the middle therefore shifts those after it, up to the next explicit
 * number, onto other rows. After `Draft`, which is 146, the numbers 147 to 150 are free.
 */
#pragma once

/* Counting on from 1, `Effect` is 2, `Cheer` 3 and `Commentary` 4. */
GAME_ENUM(SoundGroupType, int, BGM = 1, Effect, Cheer, Commentary, Max)

GAME_ENUM(BGMSoundType, int, Main_1 = 1, Main_2, Main_3, InGameStart = 10, InGameInning, InGameWin, InGameLose,
          InGamePlayerChange, Max)

GAME_ENUM(UIEffectSound, int, GameStart = 101, MenuSelect, Ok, Cancel, Enchant_Start, Enchant_Fail, Card_Draft_Start1,
          Card_Draft_Open, Roulette_Start, Celebrate, Get_Random, EQ_TranscentStart, EQ_TranscentSuccess,
          EQ_TranscentFail, Capsule_Play, Capsule_Result01, Capsule_Result02, Enchant_Success, Enchant_Restore,
          Card_Draft_Legend, UnLock, TeamPower_Increase, TeamPower_RankUp, TeamAbility_Complete, TeamAbility_Equip,
          Card_Draft_Start2, Card_Draft_Good, Training_Start, RankUp_Start, RankUp_Success, RankUp_Fail, Monster_Alarm,
          Enchant_SliderUp, Enchant_RemoveCard, Enchant_MaxExp, Versus_Mission, Potential_Success,
          Potential_GradeChange, Potential_StatChange, Awake_Start, Potential_Failid, StatTransfer_Start,
          StatTransfer_Stat_Event, StatTransfer_Result, TeamPackage25, Draft, Next = 151, Suceess, Failure, Max)
