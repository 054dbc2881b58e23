/*
 * Reads the limits of player stats from the common table and writes log lines.
 */
#include "match/core/GameGlobal.h"

#include "app/tables/GameCommonTBL.h"
#include "engine/base/Date.h"
#include "engine/services/Files.h"

float GameGlobal::minStatusLimit() { return GameCommonTBL::GetData(GameCommonData::DefaultStatMin); }
float GameGlobal::maxStatusLimit() { return GameCommonTBL::GetData(GameCommonData::DefaultStatMax); }

// Adds to the end of the file, so earlier entries stay, each with its time in front.
void GameGlobal::LogFile(std::string_view logString) {
  Files::Append(Files::Combine(Files::DataFolder(), "GameLog.txt"),
                Format("{0}, {1}\n", DateTime::Now().ToString(), logString));
}
