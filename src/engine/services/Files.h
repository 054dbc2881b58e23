#pragma once

/// The files that the game keeps on the device. A function that fails returns false or nothing. A failed change is also
/// logged.
namespace Files {

/// The folder that the environment variable <PROGRAM NAME>_DATA names, or else the user's data folder; a temporary one
/// if that cannot be written. It is created if necessary.
const std::string& DataFolder();
/// False if the data folder is a temporary one, which is deleted when the program ends.
bool KeepsData();
/// For tests and tools. An empty name goes back to the usual folder.
void SetDataFolder(std::string folder);
/// The folder that contains the running program.
std::string ProgramFolder();

/// A path inside `folder`; throws when `relative` is absolute or climbs out of it.
std::string Combine(std::string_view folder, std::string_view relative);
/// Whether a name that came from outside is one plain file name.
bool IsPlainName(std::string_view name);
std::string WithoutExtension(std::string_view file);

bool Exists(const std::string& path);
std::optional<int64_t> Size(const std::string& file);
std::optional<std::string> Read(const std::string& file);
/// Reads a text file, without its byte-order mark.
std::optional<std::string> ReadText(const std::string& file);
/// The names of the files in a folder that begin with `prefix`, sorted.
std::vector<std::string> List(const std::string& folder, std::string_view prefix = {});
/// In bytes, on the volume that holds the path or would hold it.
int64_t FreeSpace(const std::string& path);

/// Writes the whole file or nothing: after a crash, the old file is still there. Like `Append`, creates missing
/// folders.
bool Write(const std::string& file, std::string_view bytes);
bool Append(const std::string& file, std::string_view bytes);
bool CreateFolder(const std::string& folder);
/// Replaces what is at `to`.
bool Move(const std::string& from, const std::string& to);
/// Deletes a file or an empty folder; true when it is gone.
bool Delete(const std::string& path);

}  // namespace Files

/// A new folder, which the destructor deletes with everything in it.
class TemporaryFolder {
 public:
  TemporaryFolder();
  ~TemporaryFolder();
  TemporaryFolder(const TemporaryFolder&) = delete;

  const std::string& path() const { return path_; }
  std::string operator/(std::string_view relative) const { return Files::Combine(path_, relative); }

 private:
  std::string path_;
};
