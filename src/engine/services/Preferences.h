#pragma once

/// Small values by key that outlast the program. Every change is on disk when its call returns.
namespace Preferences {

bool HasKey(std::string_view key);
// A value of another type counts as missing.
int GetInt(std::string_view key, int fallback = 0);
float GetFloat(std::string_view key, float fallback = 0);
std::string GetString(std::string_view key, std::string_view fallback = {});

void SetInt(std::string_view key, int value);
void SetFloat(std::string_view key, float value);
void SetString(std::string_view key, std::string_view value);
void DeleteKey(std::string_view key);

// For values that the user must not lose along with their settings. Each has a copy in a file of its own, which is
// named like the key.
std::string GetSafe(std::string_view key);
/// False if the value could not be stored, as on a full disk, and will be lost when the program ends.
bool SetSafe(std::string_view key, const std::string& value);

void DeleteAll();

/// Uses this file instead of the one in the data folder. A damaged file is set aside.
void UseFile(std::string file);
/// Starts empty and writes nothing; for tests.
void UseMemory();

}  // namespace Preferences
