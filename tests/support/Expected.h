#pragma once
// A test that provokes errors says how many lines it expects in the log; any other number fails it.

extern int expectedErrors;
