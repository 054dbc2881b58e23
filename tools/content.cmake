# Pictures, sounds, fonts, models and the bulk of the league are made by scripts into the build folder, never kept in
# git. Each tools/content/make_*.py takes the folder to fill, and runs again when a module that it imports has changed.
file(GLOB makers CONFIGURE_DEPENDS tools/content/make_*.py)
set(stamps)
foreach(maker ${makers})
  get_filename_component(name ${maker} NAME_WE)
  string(REPLACE "make_" "" subject ${name})
  add_custom_command(OUTPUT ${name}.stamp
                     COMMAND /usr/bin/python3 -B ${CMAKE_SOURCE_DIR}/tools/content/run.py ${maker}
                             ${CMAKE_BINARY_DIR}/generated ${name}.stamp
                     DEPENDS ${maker}
                     DEPFILE ${name}.stamp.d
                     COMMENT "Making the ${subject}")
  list(APPEND stamps ${name}.stamp)
endforeach()
add_custom_target(content DEPENDS ${stamps})
