#include "shell/AppData.h"

#include "app/frame/AccountManagers.h"
#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "app/tables/TableManager.h"
#include "app/tables/TableRegister.h"
#include "app/tables/constants/SystemDefineTBL.h"
#include "cards/PlayerSearch.h"
#include "cards/resources/CardUtility.h"
#include "cards/resources/QSLCardUtility.h"
#include "economy/events/dynamic/DynamicEventManager.h"
#include "economy/packs/capsule/CapsuleManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/audio/GameSoundBGM.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/play/SeasonAutoTool.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/versus/VersusManager.h"
#include "net/GServer.h"
#include "net/PacketChecker.h"
#include "shell/AppMaster.h"
#include "social/club/ClubNoticeManager.h"
#include "social/ticker/BroadCastManager.h"
#include "social/ticker/MissionNoticeManager.h"
#include "ui/look/CustomColor.h"

namespace AppData {
namespace {

bool valid = false;

}  // namespace

bool isValid() { return valid; }

bool Initialize() {
  Net::GServer::OnDefault();
  Card::Utility::SetAdjustClass(std::make_unique<QSLCardUtility>());
  if (!AppTables::Initialize()) return false;
  AppSound::Initialize(AppMaster::appMgr()->object());
  Match::GameSound::RegisterBGMSound(MakePtr<Match::GameSoundBGM>());
  AccountManagers::Initialize();
  SeasonAutoTool::Active(AppMaster::appMgr()->object());
  return valid = true;
}

void RegLoad() {
  SeasonManager::Inst().RegLoad();
  Capsule::CapsuleManager::Inst().RegLoad();
  VersusManager::Inst().RegLoad();
  TurnVersusManager::Inst().RegLoad();
}

void Update() {
  BroadCastManager::Inst().Update();
  MissionNoticeManager::Inst().Update();
  ClubNoticeManager::Inst().Update();
  DynamicEventManager::Inst().Update();
}

void Destroy() {
  valid = false;
  AppTables::Destroy();
  Match::GameSound::RemoveBGMSound();
  AppSound::Destroy();
  AccountManagers::Destroy();
}

}  // namespace AppData

namespace AppTables {

bool isValid() { return TableManager::Inst().isValid(); }

bool Initialize() {
  // Any other table may be missing or damaged: its feature lacks rows, and the log says which.
  constexpr std::array<std::string_view, 9> kNeeded{"StringTBL",      "GameCommonTBL",       "SystemDefineTBL",
                                                    "PlayerTBL",      "TeamGroupTBL",        "TeamListTBL",
                                                    "TeamUniformTBL", "PlayerDefineKindTBL", "ItemTBL"};
  TableRegister::RegisterAll();
  TableManager& tables = TableManager::Inst();
  tables.Initialize();
  if (std::ranges::any_of(tables.failed, [&](const std::string& name) { return Contains(kNeeded, name); }))
    return false;
  CustomColor::Refresh();
  PacketChecker::Refresh(SystemDefine::NetworkLatencyTime);
  return true;
}

void Destroy() {
  TableManager::Inst().Destroy();
  PlayerSearch::Inst().Cleanup();
}

}  // namespace AppTables
