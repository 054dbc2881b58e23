#include "platform/helpers/StreamHelper.h"

#include "app/helpers/Debug.h"
#include "engine/services/Files.h"

namespace Brackwood::Helper::StreamHelper {

void SaveToLocal(std::span<const uint8_t> bytes, const std::string& pathToSave) {
  if (bytes.empty()) return Log::Error("[StreamHelper - SaveToLocal] Save Bytes is null or empty");
  if (pathToSave.empty()) return Log::Error("[StreamHelper - SaveToLocal] Invalid Path");
  WriteText({reinterpret_cast<const char*>(bytes.data()), bytes.size()}, pathToSave);
  Debug::LogFormat("[StreamHelper - SaveToLocal] File is Saved : {0}", pathToSave);
}

void DeleteFromLocal(const std::string& pathToDelete) {
  if (pathToDelete.empty()) return Log::Error("[StreamHelper - DeleteFromLocal] Invalid Path");
  if (!Files::Size(pathToDelete)) return Log::Error("[StreamHelper - DeleteFromLocal] File is Not Exist");
  if (!Files::Delete(pathToDelete)) throw GameError("cannot delete " + pathToDelete);
  Debug::LogFormat("[StreamHelper - DeleteFromLocal] File is Deleted : {0}", pathToDelete);
}

void WriteText(std::string_view text, const std::string& filePath) {
  if (filePath.empty()) return Log::Error("[StreamHelper - WriteText] Invalid Path");
  if (!Files::Write(filePath, text)) throw GameError("cannot write " + filePath);
}

}  // namespace Brackwood::Helper::StreamHelper
