#pragma once

/// The fixed resource paths of the players, umpires, stadiums and effects.
namespace ResourcePathConfig {

constexpr const char* g_AniCtrlDefender = "Animator/PlayerCommon/Defence/Animator_DEF";
constexpr const char* g_AniCtrlDefenderL = "Animator/PlayerCommon/Defence/Animator_DEF_L";
constexpr const char* g_AniCtrlAttackerL = "Animator/PlayerCommon/Attack/Animator_Attacker_L2";
constexpr const char* g_AniCtrlAttackerR = "Animator/PlayerCommon/Attack/Animator_Attacker_R2";
constexpr const char* g_AniCtrlJudge = "Animator/PlayerCommon/Judge/Animator_Judge";
constexpr const char* g_AniCtrlJudgeCH = "Animator/PlayerCommon/Judge/Animator_Judge_CH";
constexpr const char* g_AniCtrlMyPlayerMaking = "Animator/MyPlayer/Common/MyPlayerMaking";
constexpr const char* g_PlayerBaseModelPath = "Player/Common/PlayerCommon";
// The name of the graphics quality is appended to these two.
constexpr const char* g_JudgeAModelPath = "Player/Common/Judgment_A_";
constexpr const char* g_JudgeBModelPath = "Player/Common/Judgment_B_";

constexpr const char* g_PathAnimatorSpecial = "Animator/PlayerSpecial/";
constexpr const char* g_PathMyPlayerMakeMotion = "Animator/MyPlayer/";
constexpr const char* g_PathPlayerMeshItem = "Player/Item/";
constexpr const char* g_PathPlayerMaterial = "Player/Materials/";
constexpr const char* g_PathPlayerTextureBackName = "Player/Texture/BackName/";
constexpr const char* g_PathPlayerTextureBackNumber = "Player/Texture/BackNumber/";
constexpr const char* g_PathPlayerTextureFace = "Player/Texture/Face/";
constexpr const char* g_PathPlayerTextureParts = "Player/Texture/Parts/";
constexpr const char* g_PathPlayerTextureTeam = "Player/Texture/Team/";
constexpr const char* g_PathPlayerNormalFace = "Player/Texture/Face/";
constexpr const char* g_PathPlayerNormalParts = "Player/Texture/Parts/";
constexpr const char* g_PathPlayerNormalTeam = "Player/Texture/Team/00_normal/";

constexpr const char* g_PathStadiumCommon = "Stadium/A_Common/";
/// {0} is the stadium, {1} "SKYBOX" or "DATA".
constexpr const char* g_PathStadium = "Stadium/{0}/Texture/{1}/";
constexpr const char* g_PathLoadingTexture = "Texture/Loading/";
constexpr const char* g_PathPlayerPhotoTexture = "Texture/PlayerPhoto/";
constexpr const char* g_PathTextureStadium = "Texture/Stadium/";

constexpr const char* g_PathLoginEff = "Effect/Login/LoginEffectBase";
constexpr const char* g_PathPlayerEff_Run_L = "Effect/Eff_Dust_Run_L";
constexpr const char* g_PathPlayerEff_Run_R = "Effect/Eff_Dust_Run_R";
constexpr const char* g_PathPlayerEff_Sliding = "Effect/Eff_Sliding";
constexpr const char* g_Eff_Hit_Low = "Effect/Eff_Hit_Low_3D";
constexpr const char* g_Eff_Hit_Normal = "Effect/Eff_Hit_Normal_3D";
constexpr const char* g_Eff_Hit_Critical = "Effect/Eff_Hit_Critical_3D";
constexpr const char* g_Eff_Hit_Critical_UI = "Effect/Eff_Hit_Critical_UI";
constexpr const char* g_Eff_PitchPowderL = "Effect/Eff_powder_01";
constexpr const char* g_Eff_PitchPowderR = "Effect/Eff_powder_02";
constexpr const char* g_Eff_HomeRun = "Effect/Eff_Ingame_HomeRun";
constexpr const char* g_Eff_CollisionTarget = "Effect/Eff_B_HR_POI";

constexpr const char* g_PathPlayerCommon = "Player/Common";
constexpr const char* g_StaffPhotoTexture = "Texture/StaffPhoto/";

}  // namespace ResourcePathConfig
