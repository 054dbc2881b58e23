#pragma once

/// Writes and deletes local files. A bad argument is only logged; a file operation that fails is logged and throws.
namespace Brackwood::Helper::StreamHelper {

void SaveToLocal(std::span<const uint8_t> bytes, const std::string& pathToSave);
void DeleteFromLocal(const std::string& pathToDelete);
void WriteText(std::string_view text, const std::string& filePath);

}  // namespace Brackwood::Helper::StreamHelper
