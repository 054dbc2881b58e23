#include "engine/services/Curl.h"

Curl::Curl(const std::string& url, const char* protocols) {
  [[maybe_unused]] static const CURLcode started = curl_global_init(CURL_GLOBAL_DEFAULT);
  handle_ = curl_easy_init();
  if (!handle_) throw GameError("libcurl does not start");
  Set(CURLOPT_URL, url.c_str());
  Set(CURLOPT_PROTOCOLS_STR, protocols);
  Set(CURLOPT_ERRORBUFFER, detail_);
  Set(CURLOPT_NOSIGNAL, 1L);
  Set(CURLOPT_QUICK_EXIT, 1L);  // Without this, an abort waits for a name look-up that hangs.

  if (!std::getenv("no_proxy") && !std::getenv("NO_PROXY")) Set(CURLOPT_NOPROXY, "localhost,127.0.0.1,::1");
  Set(CURLOPT_WRITEFUNCTION, +[](char*, size_t, size_t count, void*) { return count; });
  SetStallLimit(20);
}

Curl::~Curl() {
  curl_easy_cleanup(handle_);
  for (curl_slist* list : lists_) curl_slist_free_all(list);
}

void Curl::SetList(CURLoption option, const std::vector<std::string>& lines) {
  curl_slist*& list = lists_.emplace_back();
  for (const auto& line : lines) list = curl_slist_append(list, line.c_str());
  Set(option, list);
}

void Curl::SetStallLimit(long seconds) {
  Set(CURLOPT_CONNECTTIMEOUT, seconds);
  Set(CURLOPT_SERVER_RESPONSE_TIMEOUT, seconds);
  Set(CURLOPT_LOW_SPEED_TIME, seconds);
  Set(CURLOPT_LOW_SPEED_LIMIT, 1L);
}

void Curl::SetUpload(std::string bytes) {
  upload_ = std::move(bytes);
  Set(CURLOPT_UPLOAD, 1L);
  Set(CURLOPT_READDATA, this);
  Set(
      CURLOPT_READFUNCTION, +[](char* into, size_t, size_t room, void* data) {
        auto& self = *static_cast<Curl*>(data);
        size_t count = self.upload_.copy(into, room, self.uploaded_);
        self.uploaded_ += count;
        return count;
      });
}

std::string Curl::ErrorText(CURLcode result) const {
  return result == CURLE_OK ? "" : detail_[0] ? detail_ : curl_easy_strerror(result);
}
