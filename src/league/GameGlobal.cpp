#include "league/GameGlobal.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "engine/base/Date.h"
#include "engine/services/Files.h"

float GameGlobal::minStatusLimit() { return GameCommonTBL::GetData(GameCommonData::DefaultStatMin); }
float GameGlobal::maxStatusLimit() { return GameCommonTBL::GetData(GameCommonData::DefaultStatMax); }

void GameGlobal::LogFile(std::string_view logString) {
  // Limits the log, so that an error in every frame does not fill the device.
  constexpr int64_t kMostBytes = 1 << 20;
  std::string file = Files::Combine(Files::DataFolder(), "GameLog.txt");
  if (Files::Size(file).value_or(0) >= kMostBytes) Files::Move(file, file + ".old");
  Files::Append(file, Format("{0}, {1}\n", DateTime::Now().ToString(), logString));
}
