#pragma once

/// Remembers where each file is, for instance its number in an archive. Upper and lower case are the same in a path.
template <class Place>
class FileIndex {
 public:
  void Set(std::string_view file, Place place) { files_[ToLower(file)] = {std::string(file), std::move(place)}; }

  const Place* Find(std::string_view file) const {
    auto found = files_.find(ToLower(file));
    return found == files_.end() ? nullptr : &found->second.second;
  }

  /// The sorted paths of all files below a folder, as they were spelt. The empty folder holds every file.
  std::vector<std::string> List(std::string_view folder) const {
    std::string prefix = ToLower(folder);
    if (!prefix.empty() && !prefix.ends_with('/')) prefix += '/';
    std::vector<std::string> paths;
    for (auto at = files_.lower_bound(prefix); at != files_.end() && at->first.starts_with(prefix); ++at) {
      paths.push_back(at->second.first);
    }
    return paths;
  }

 private:
  std::map<std::string, std::pair<std::string, Place>> files_;
};
