using EmberWilds.Tests;

// Tests run through the test host. Called by itself, the program is what the test of killed saves starts.
if (args is ["save", var folder])
    SavingProgram.Run(folder);
