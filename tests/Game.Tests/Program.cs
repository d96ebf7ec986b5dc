using EmberWilds.Tests;

// Tests run through the test host. When the program is started by itself, it plays the game that the test of killed saves ends.
if (args is ["save", var folder])
    SavingProgram.Run(folder);
