/*
 * Builds the log's path from the folder, the user's team and the kind of log, then appends one
 * line to that file.
 */
#include "devtools/matchlog/MatchLogger.h"

#include "engine/services/Files.h"
#include "user/UserBase.h"

namespace MatchLogger {
namespace {

constexpr std::string_view defFilePath = "[ExportFiles]/[MatchLog]", kByteOrderMark = "\xEF\xBB\xBF";

std::string GetFullPath(std::string_view filePath, const std::string& fileName) {
  std::string team = UserBase::Inst().TeamName;
  // Control characters and those that file names cannot hold become "_", so team "A/B" gives
  // "A_B". Unsigned bytes keep Korean letters in UTF-8 from counting as control characters.
  std::ranges::replace_if(
      team, [](unsigned char letter) { return letter < ' ' || std::strchr("/\\:*?\"<>|", letter); }, '_');
  return Format("{0}/{1}_{2}.csv", filePath.empty() ? defFilePath : filePath, team.empty() ? "NonUser" : team,
                fileName);
}

}  // namespace

void Output(const IMatchLogData& data, std::string_view filePath) {
  std::string file = GetFullPath(filePath, data.GetFileNameString());
  // Only a new file gets the column names, after a byte order mark that lets spreadsheet programs
  // recognize UTF-8.
  std::string header = Files::Exists(file) ? "" : std::string(kByteOrderMark) + data.GetFieldNameString() + "\n";
  if (!Files::Append(file, header + data.GetMatchDataString() + "\n")) throw GameError("cannot write " + file);
}

}  // namespace MatchLogger
