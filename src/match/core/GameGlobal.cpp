#include "match/core/GameGlobal.h"

#include "engine/base/Date.h"
#include "engine/services/Files.h"

void GameGlobal::LogFile(std::string_view logString) {
  Files::Append(Files::Combine(Files::DataFolder(), "GameLog.txt"),
                Format("{0}, {1}\n", DateTime::Now().ToString(), logString));
}
