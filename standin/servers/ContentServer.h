#pragma once

#include <mutex>
#include <thread>

namespace httplib {
class Server;
struct Response;
}  // namespace httplib

namespace StandIn {

class Peers;

/// Content delivery over HTTP: the configuration, and bundles packed from the built-in content. Any thread may call it.
class ContentServer {
 public:
  /// How a download can go wrong.
  enum class Fault { None, Damage, CutOff, Stall };

  /// If `port` is 0 or in use, takes any free one. This server also gets the store's reports of payments, and notes
  /// them for the user among `peers` who has paid.
  ContentServer(uint16_t port, Peers& peers);
  ~ContentServer();
  ContentServer(const ContentServer&) = delete;

  /// The one address that the client must be told.
  std::string root() const;

  /// Serves this in place of the usual file of that name, in any folder; without a body the file is missing.
  void Put(const std::string& file, std::optional<std::string> body);
  /// Adds or replaces a bundle, or withdraws it if there are no bytes. The list of bundles that the client gets changes
  /// with it.
  void Publish(const std::string& name, std::optional<std::string> bytes);
  /// Spoils the downloads of one bundle, or of all if there is no name.
  void Spoil(Fault fault, const std::string& bundle = {});
  bool isStalling();
  /// Carries out one line of `kCommands`; false when it is none of them.
  bool Command(std::string_view line);
  static const char* const kCommands;
  /// The names of the files asked for since the last call.
  std::vector<std::string> TakeRequests();

 private:
  struct Packed {
    explicit Packed(std::string content);

    std::shared_ptr<const std::string> bytes;
    std::string crc32;
  };
  using Bundles = std::map<std::string, Packed>;

  static const Bundles& BuiltIn();
  Bundles& bundles();
  std::string Index();
  void Serve(std::string file, httplib::Response& response);
  void ServeBundle(const std::string& name, httplib::Response& response);

  std::mutex mutex_;
  std::map<std::string, std::optional<std::string>> files_;
  /// Packed when first needed.
  std::optional<Bundles> bundles_;
  Fault fault_ = Fault::None;
  std::string spoiled_;
  std::vector<std::string> requests_;
  std::unique_ptr<httplib::Server> http_;
  int port_;
  std::thread thread_;
};

}  // namespace StandIn
