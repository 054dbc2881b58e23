#include "engine/services/Files.h"

#include <fcntl.h>
#include <unistd.h>

#include "engine/services/ProgramName.h"

namespace fs = std::filesystem;

namespace {

std::string& ChosenDataFolder() {
  static std::string folder;
  return folder;
}

bool hasSubstitute = false;

std::string Environment(const char* name) {
  const char* value = std::getenv(name);
  return value ? value : "";
}

fs::path SystemTemporaryFolder() {
  std::error_code error;
  fs::path folder = fs::temp_directory_path(error);
  return error ? "/tmp" : folder;
}

std::string FindDataFolder() {
  std::string wanted = Environment((ToUpper(kProgramName) + "_DATA").c_str());
  if (wanted.empty()) {
    std::string shared = Environment("XDG_DATA_HOME");
    wanted = (shared.empty() ? Environment("HOME") + "/.local/share" : shared) + "/" + kProgramName;
  }
  std::error_code ignored;
  fs::create_directories(wanted, ignored);
  hasSubstitute = !fs::is_directory(wanted, ignored) || access(wanted.c_str(), W_OK | X_OK) != 0;
  if (!hasSubstitute) return wanted;

  static const TemporaryFolder substitute;
  Log::Warning("{0} cannot be written; this run keeps its data in {1}", wanted, substitute.path());
  return substitute.path();
}

bool Failed(std::string_view action, const std::string& path, std::error_code error = {errno, std::system_category()}) {
  Log::Error("cannot {0} {1}: {2}", action, path, error.message());
  return false;
}

bool CreateFolderAbove(const std::string& file) {
  fs::path folder = fs::path(file).parent_path();
  return folder.empty() || Files::CreateFolder(folder);
}

bool WriteAndClose(int handle, std::string_view bytes) {
  if (handle < 0) return false;
  while (!bytes.empty()) {
    ssize_t written = write(handle, bytes.data(), bytes.size());
    if (written < 0 && errno != EINTR) break;
    bytes.remove_prefix(std::max<ssize_t>(written, 0));
  }
  bool isWhole = bytes.empty() && fdatasync(handle) == 0;
  return close(handle) == 0 && isWhole;
}

}  // namespace

const std::string& Files::DataFolder() {
  if (ChosenDataFolder().empty()) ChosenDataFolder() = FindDataFolder();
  return ChosenDataFolder();
}

bool Files::KeepsData() {
  DataFolder();
  return !hasSubstitute;
}

void Files::SetDataFolder(std::string folder) {
  if (!folder.empty()) CreateFolder(folder);
  ChosenDataFolder() = std::move(folder);
  hasSubstitute = false;
}

std::string Files::ProgramFolder() {
  std::error_code error;
  fs::path program = fs::read_symlink("/proc/self/exe", error);
  return error ? fs::current_path(error) : program.parent_path();
}

std::string Files::Combine(std::string_view folder, std::string_view relative) {
  if (relative.starts_with('/') || Contains(relative, '\0') || Contains(SplitViews(relative, '/'), "..")) {
    throw GameError(Format("\"{0}\" is no path inside {1}", relative, folder));
  }
  return fs::path(folder) / relative;
}

bool Files::IsPlainName(std::string_view name) {
  return !name.empty() && name != "." && name != ".." && name.size() <= 240 &&
         std::ranges::none_of(name, [](unsigned char c) { return c < ' ' || c == '/' || c == '\\'; });
}

std::string Files::WithoutExtension(std::string_view file) { return fs::path(file).replace_extension(); }

bool Files::Exists(const std::string& path) { return access(path.c_str(), F_OK) == 0; }

std::optional<int64_t> Files::Size(const std::string& file) {
  std::error_code error;
  auto size = fs::file_size(file, error);
  return error ? std::nullopt : std::optional<int64_t>(size);
}

std::optional<std::string> Files::Read(const std::string& file) {
  auto size = Size(file);
  std::FILE* stream = size ? std::fopen(file.c_str(), "rbe") : nullptr;
  if (!stream) return {};
  std::string bytes(*size, '\0');
  bytes.resize(std::fread(bytes.data(), 1, bytes.size(), stream));
  bool isWhole = !std::ferror(stream);
  std::fclose(stream);
  return isWhole ? std::optional(std::move(bytes)) : std::nullopt;
}

std::optional<std::string> Files::ReadText(const std::string& file) {
  auto text = Read(file);
  if (text && text->starts_with("\xEF\xBB\xBF")) text->erase(0, 3);
  return text;
}

std::vector<std::string> Files::List(const std::string& folder, std::string_view prefix) {
  std::vector<std::string> names;
  std::error_code error, ignored;
  for (fs::directory_iterator at(folder, error), end; !error && at != end; at.increment(error)) {
    std::string name = at->path().filename();
    if (name.starts_with(prefix) && at->is_regular_file(ignored)) names.push_back(name);
  }
  std::ranges::sort(names);
  return names;
}

int64_t Files::FreeSpace(const std::string& path) {
  std::error_code error;
  fs::path place = fs::absolute(path, error);
  while (place.has_relative_path() && !Exists(place)) place = place.parent_path();
  auto space = fs::space(place, error);
  return error ? 0 : static_cast<int64_t>(space.available);
}

bool Files::Write(const std::string& file, std::string_view bytes) {
  if (!CreateFolderAbove(file)) return false;
  std::string draft = file + ".XXXXXX";
  if (WriteAndClose(mkostemp(draft.data(), O_CLOEXEC), bytes) && std::rename(draft.c_str(), file.c_str()) == 0)
    return true;
  Failed("write", file);
  unlink(draft.c_str());
  return false;
}

bool Files::Append(const std::string& file, std::string_view bytes) {
  if (!CreateFolderAbove(file)) return false;
  return WriteAndClose(open(file.c_str(), O_WRONLY | O_CREAT | O_APPEND | O_CLOEXEC, 0600), bytes) ||
         Failed("write", file);
}

bool Files::CreateFolder(const std::string& folder) {
  std::error_code error;
  fs::create_directories(folder, error);
  return !error || Failed("create", folder, error);
}

bool Files::Move(const std::string& from, const std::string& to) {
  return std::rename(from.c_str(), to.c_str()) == 0 || Failed("move", from);
}

bool Files::Delete(const std::string& path) {
  return std::remove(path.c_str()) == 0 || errno == ENOENT || Failed("delete", path);
}

TemporaryFolder::TemporaryFolder() : path_(SystemTemporaryFolder() / (std::string(kProgramName) + "-XXXXXX")) {
  if (!mkdtemp(path_.data())) throw GameError(Format("cannot create {0}: {1}", path_, std::strerror(errno)));
}

TemporaryFolder::~TemporaryFolder() {
  std::error_code ignored;
  fs::remove_all(path_, ignored);
}
