#pragma once

#include <curl/curl.h>

/// A transfer by libcurl, with the settings that all transfers of the game share. It uses only the given protocols.
class Curl {
 public:
  Curl(const std::string& url, const char* protocols);
  ~Curl();
  Curl(const Curl&) = delete;

  CURL* handle() const { return handle_; }
  template <class Value>
  void Set(CURLoption option, Value value) {
    curl_easy_setopt(handle_, option, value);
  }
  void SetList(CURLoption option, const std::vector<std::string>& lines);
  /// Limits how long connecting may take, and how long the transfer may then make no progress.
  void SetStallLimit(long seconds);
  void SetUpload(std::string bytes);

  /// Waits until the transfer has ended, and returns its `ErrorText`.
  std::string Perform() { return ErrorText(curl_easy_perform(handle_)); }
  /// Empty for success.
  std::string ErrorText(CURLcode result) const;

 private:
  CURL* handle_;
  std::vector<curl_slist*> lists_;
  std::string upload_;
  size_t uploaded_ = 0;
  char detail_[CURL_ERROR_SIZE] = {};
};
