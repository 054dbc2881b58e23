#pragma once

/// Knows the managers whose records belong to the signed-in user, and empties them before another user signs in.
namespace AccountManagers {

struct Manager {
  void (*initialize)(), (*destroy)();
};

bool Offer(std::string_view name, Manager manager);

/// Brings every manager to the state in which nobody has signed in yet. The master data tables must be loaded.
void Initialize();
/// Makes the managers let go of everything that refers to the master data tables.
void Destroy();

template <class T>
void Begin(T& manager) {
  if constexpr (requires { manager.Initialize(); }) {
    manager.Initialize();
  } else {
    std::destroy_at(&manager);
    std::construct_at(&manager);
  }
}

template <class T>
void End(T& manager) {
  if constexpr (requires { manager.Destroy(); }) {
    manager.Destroy();
  } else if constexpr (requires { manager.Clear(); }) {
    manager.Clear();
  }
}

}  // namespace AccountManagers

/// Belongs in the source file of a manager whose records belong to the signed-in user. Before the next user signs in
/// the manager is initialised, or created again if it has no `Initialize()`. A manager that needs another call names
/// it: `ACCOUNT(CardManager, Initialize(kFirstRoom))`.
#define ACCOUNT(Class, ...)                                                           \
  [[maybe_unused]] static const bool accountOf##Class =                               \
      AccountManagers::Offer(#Class, {[] {                                            \
                                        Class& manager = Class::Inst();               \
                                        __VA_OPT__(return void(manager.__VA_ARGS__);) \
                                        AccountManagers::Begin(manager);              \
                                      },                                              \
                                      [] { AccountManagers::End(Class::Inst()); }});
