using System.Diagnostics;
using System.Reflection;
using Xunit.Runner.Common;
using Xunit.Runner.InProc.SystemConsole;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestFramework(typeof(Lumora.Tests.SideBySide))]
[assembly: CollectionBehavior(CollectionBehavior.CollectionPerAssembly)]

namespace Lumora.Tests;

/// <summary>
/// A process has only one game, so its tests run one after another. That is why they are shared out: up to 25 tests of a
/// class make a share, and as many shares as there are processors run side by side, each in a process of its own. Under
/// a debugger all tests stay in the one process.
/// </summary>
public sealed class SideBySide : XunitTestFramework
{
    /// <summary>The process that runs a share is this program again, with this word.</summary>
    public const string Job = "share";

    const int TestsInAShare = 25;

    /// <summary>A test that tells nothing for longer does not end.</summary>
    static readonly TimeSpan s_patience = TimeSpan.FromMinutes(20);

    static bool s_isShare;

    /// <summary>Runs the tests in the first line of its input. When the input ends, whoever asked for them has gone.</summary>
    public static Task<int> RunShare()
    {
        s_isShare = true;
        var input = Console.In;
        var tests = input.ReadLine()!.Split(' ');
        Task.Run(() =>
        {
            input.Read();
            Environment.Exit(1);
        });
        return ConsoleRunner.Run(["-automated", .. tests.SelectMany(test => new[] { "-run", test })]);
    }

    protected override ITestFrameworkExecutor CreateExecutor(Assembly assembly) =>
        s_isShare || Debugger.IsAttached
            ? base.CreateExecutor(assembly)
            : new Executor(new XunitTestAssembly(assembly, configFilePath: null));

    sealed class Executor(IXunitTestAssembly assembly) : XunitTestFrameworkExecutor(assembly)
    {
        public override async ValueTask RunTestCases(
            IReadOnlyCollection<IXunitTestCase> testCases,
            IMessageSink executionMessageSink,
            ITestFrameworkExecutionOptions executionOptions,
            CancellationToken cancellationToken
        ) => await new Runner().Run(TestAssembly, testCases, executionMessageSink, executionOptions, cancellationToken);
    }

    sealed class Runner : XunitTestAssemblyRunner
    {
        /// <summary>The small shares come first, since a test that takes minutes is alone in its class.</summary>
        protected override List<(IXunitTestCollection Collection, List<IXunitTestCase> TestCases)> OrderTestCollections(
            XunitTestAssemblyRunnerContext ctxt
        ) =>
            [
                .. ctxt
                    .TestCases.GroupBy(test => test.TestClassName)
                    .SelectMany(tests => tests.Chunk(TestsInAShare))
                    .OrderBy(share => share.Length)
                    .Select(share => (share[0].TestCollection, share.ToList())),
            ];

        /// <summary>Has a process run a share, and passes on what it tells.</summary>
        protected override async ValueTask<RunSummary> RunTestCollection(
            XunitTestAssemblyRunnerContext ctxt,
            IXunitTestCollection testCollection,
            IReadOnlyCollection<IXunitTestCase> testCases
        )
        {
            RunSummary summary = default;
            var left = testCases.ToDictionary(test => test.UniqueID);
            var latest = "";
            using var process = Program.Start(Job);
            var errors = process.StandardError.ReadToEndAsync();
            process.StandardInput.WriteLine(
                string.Join(' ', testCases.Select(test => SerializationHelper.Instance.Serialize(test)))
            );

            using var end = CancellationTokenSource.CreateLinkedTokenSource(ctxt.CancellationTokenSource.Token);
            end.CancelAfter(s_patience);
            try
            {
                while (await process.StandardOutput.ReadLineAsync(end.Token) is { } line)
                {
                    end.CancelAfter(s_patience);
                    var message = MessageSinkMessageDeserializer.Deserialize(line, null);
                    if (message is ITestCollectionMessage or IErrorMessage)
                        ctxt.MessageBus.QueueMessage(message);
                    if (message is ITestCaseStarting test)
                        latest = test.TestCaseDisplayName;
                    if (message is ITestCaseFinished done)
                    {
                        left.Remove(done.TestCaseUniqueID);
                        summary.Aggregate(
                            new()
                            {
                                Total = done.TestsTotal,
                                Failed = done.TestsFailed,
                                Skipped = done.TestsSkipped,
                                NotRun = done.TestsNotRun,
                            }
                        );
                    }
                }
            }
            catch (OperationCanceledException)
            {
                process.Kill(entireProcessTree: true);
            }

            if (left.Count > 0 && !ctxt.CancellationTokenSource.IsCancellationRequested)
            {
                var reason = new Exception($"{latest} does not end, or has ended its process\n{await errors}");
                summary.Aggregate(
                    XunitRunnerHelper.FailTestCases(ctxt.MessageBus, ctxt.CancellationTokenSource, left.Values, reason)
                );
            }
            return summary;
        }
    }
}
