namespace Lumora.Tests; public class SmokeTest { [Fact] public void Runs() { } }
